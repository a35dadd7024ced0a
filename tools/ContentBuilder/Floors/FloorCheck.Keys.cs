using System.Text.Json;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>Keys: whoever waits for one needs somebody who sends it.</summary>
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
            var boss = thing.Use.StartsWith("boss-", StringComparison.Ordinal) && thing.Use != "boss-range" || thing.Fields.TryGetValue("m_isMiniboss", out var mini) && mini.ValueKind == JsonValueKind.True;
            Note(sent, thing.Text("deadKeyTrigger") ?? (boss ? Reward : null), thing.Use);
            foreach (var key in Keys(thing, "m_keys")) Note(sent, key, thing.Use);
            Note(FloorWords.Senders.Contains(thing.Use) ? sent : heard, thing.Text("m_key"), thing.Use);
            foreach (var field in (string[])["m_closeKey", "m_openKey", "m_keyTrigger"]) Note(heard, thing.Text(field), thing.Use);
            foreach (var key in Keys(thing, "keys")) Note(heard, key, thing.Use);
        }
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

    static IEnumerable<string> Keys(FloorThing thing, string field) =>
        thing.Fields.TryGetValue(field, out var keys) && keys.ValueKind == JsonValueKind.Array ? keys.EnumerateArray().Select(key => key.ToString()) : [];
}
