using System.Text.Json;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Checks keys: each one that something waits for must be sent by something else.</summary>
sealed partial class FloorCheck
{
    const string Reward = "level-reward";

    void CheckKeys()
    {
        var sent = new Dictionary<string, List<string>>();
        var heard = new Dictionary<string, List<string>>();
        foreach (var fight in m_floor.Fights)
        {
            Note(heard, fight.Key, "fight");
            Note(sent, fight.End, "fight " + fight.Key);
            if (fight.Zone != null) Note(sent, fight.Key, "its zone");
            foreach (var wave in fight.Waves)
            {
                Note(sent, wave.Text("startKey"), "wave");
                Note(sent, wave.Text("endKey"), "wave");
            }
        }
        foreach (var thing in m_floor.Things)
        {
            if (thing.Fight != null) continue;
            var boss = m_kinds.Of(thing).IsBoss || thing.Fields.TryGetValue("m_isMiniboss", out var mini) && mini.ValueKind == JsonValueKind.True;
            if (boss && !thing.Fields.ContainsKey("deadKeyTrigger")) Note(sent, Reward, thing.Use);
            foreach (var (key, isSent) in Keys(thing)) Note(isSent ? sent : heard, key, thing.Use);
        }
        // A thing without a template yet may be the one that sends a missing key.
        if (m_floor.Things.Exists(thing => !m_kinds.Of(thing).Known)) return;
        foreach (var (key, who) in heard)
            if (!sent.ContainsKey(key)) Say($"nobody sends the key '{key}' that {who[0]} waits for{Engine.Spelling.Hint(key, sent.Keys)}");
        foreach (var (key, who) in sent)
            if (!heard.ContainsKey(key) && key != Reward && !key.EndsWith("-end", StringComparison.Ordinal)) Hint($"nobody hears the key '{key}' of {who[0]}");
        var rewards = sent.TryGetValue(Reward, out var senders) ? senders.Count : 0;
        var wanted = m_kind is 2 or 3 or 4 or 6 && !m_test ? 1 : 0;
        if (rewards != wanted) Say($"{rewards} senders of '{Reward}', this kind of floor needs {wanted}");
    }

    static void Note(Dictionary<string, List<string>> keys, string? key, string who)
    {
        if (string.IsNullOrEmpty(key)) return;
        if (!keys.TryGetValue(key, out var list)) keys[key] = list = [];
        list.Add(who);
    }

    /// <summary>All keys that the floor sets on a thing, and whether it sends or waits for them.</summary>
    IEnumerable<(string Key, bool Sent)> Keys(FloorThing thing)
    {
        foreach (var (field, value) in thing.Fields)
        {
            if (!ThingKind.KeyField().IsMatch(field)) continue;
            var sent = m_kinds.Of(thing).DoesSend(field);
            if (value.ValueKind == JsonValueKind.String) yield return (value.GetString()!, sent);
            if (value.ValueKind != JsonValueKind.Array) continue;
            foreach (var key in value.EnumerateArray()) yield return (key.ToString(), sent);
        }
    }
}
