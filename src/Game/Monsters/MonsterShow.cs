using System.Collections;
using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// A monster attacks a hero who stands still and cannot die: to look at its blows. "fight/w1-sword-2" shows the second rank; "@-6" puts it
/// 6 units to his left, "+Massive+Blocker" makes it a commander. "fight/level-w3-boss-1-2@30,28" is the boss of that floor in his second phase, with "+dies" his end, or theirs.
/// With "+areas" there is a frame around everything that hurts; "+status-2" lays this status on him again and again.
/// </summary>
public sealed class MonsterShow : Component
{
    const string Hall = "level-w0-test-1";
    const float Distance = 6;
    /// <summary>Height for bosses who fly, because their place is the middle of the body.</summary>
    const float FlyerHeight = 3;
    /// <summary>Seconds after which a pebble wakes a monster that sleeps.</summary>
    const float Pebble = 1;
    /// <summary>Seconds from one status to the next.</summary>
    const float Again = 3;
    /// <summary>Seconds that a monster lives whose end is asked for.</summary>
    const float Life = 2;

    string m_species = "";
    int m_tier;
    bool m_dies;
    int m_status = -1;
    float m_distance = Distance;
    CommanderBuffType[] m_buffs = [];

    public static void Open(string name)
    {
        var words = name["fight/".Length..].Split('+');
        var parts = words[0].Split('@');
        var (species, tier) = (parts[0], 0);
        if (species.Length > 2 && species[^2] == '-' && species[^1] is >= '1' and <= '3') (species, tier) = (species[..^2], species[^1] - '1');
        if (species.StartsWith("level-", StringComparison.Ordinal))
        {
            FloorVisit.Open(parts.Length > 1 ? $"{species}@{parts[1]}" : species);
            var fight = new SceneObject("show").Add<MonsterShow>();
            fight.m_tier = tier;
            fight.TakeWishes(words);
            return;
        }
        if (!Template.Exists(species))
        {
            Log.Error($"no monster '{species}'{Spelling.Hint(species, EnemyModel.Species)}");
            return;
        }
        FloorVisit.Open(Hall);
        var show = new SceneObject("show").Add<MonsterShow>();
        (show.m_species, show.m_tier) = (species, tier);
        if (parts.Length > 1 && float.TryParse(parts[1], CultureInfo.InvariantCulture, out var distance)) show.m_distance = distance;
        show.TakeWishes(words);
        show.m_buffs = [.. words.Skip(1).Where(static word => char.IsUpper(word[0])).Select(Enum.Parse<CommanderBuffType>)];
    }

    void TakeWishes(string[] words)
    {
        m_dies = words.Contains("dies");
        if (words.Contains("areas")) Object.Add<HurtAreas>();
        if (Array.Find(words, static word => word.StartsWith("status-", StringComparison.Ordinal)) is { } status) m_status = int.Parse(status["status-".Length..], CultureInfo.InvariantCulture);
    }

    protected override void Start()
    {
        if (m_status >= 0) StartRoutine(IAfflict());
        if (m_species == "")
        {
            var bosses = new List<BossBehavior>();
            Scene.All(bosses);
            foreach (var each in bosses) each.ShowPhase(m_tier);
            // The camera follows bosses. A guardian comes when his door shuts.
            if (bosses.Count > 0) GameController.BossAppear();
            else GameController.DoTrigger("guard-1", true, null);
            if (m_dies) StartRoutine(IEnd(bosses));
            return;
        }
        var floor = Scene.First<FloorView>()!;
        var shown = MonsterManager.Bring(Template.Load(m_species), floor.StartPlace + new Vector2(m_distance, 0), floor.Object, m_tier, false, m_buffs);
        // Monsters with ranks are placed where they would come down.
        if (shown.Get<Body>() is null or { GravityScale: 0 } && shown.Get<MonsterController>() == null) shown.Position += new Vector2(0, FlyerHeight);
        // All others turn to him by themselves.
        if (m_distance > 0 && shown.Get<STObjectMonster>() != null) shown.LocalScale *= new Vector2(-1, 1);
        if (shown.Get<BossBehavior>() is { } boss)
        {
            boss.ShowPhase(m_tier);
            // The camera follows him.
            GameController.BossAppear();
        }
        if (RoomMonster.Of(shown) is not { } monster) return;
        if (!monster.startBehaviour) monster.StartBehaviour();
        if (monster.IsAsleep) StartRoutine(IWake(monster));
        if (m_dies) StartRoutine(IPerish(monster));
    }

    static IEnumerator IPerish(RoomMonster monster)
    {
        yield return Wait.Seconds(Life);
        if (monster.IsAlive()) monster.Perish();
    }

    static IEnumerator IEnd(List<BossBehavior> bosses)
    {
        foreach (var boss in bosses)
        {
            yield return Wait.Seconds(1);
            // A boss who is changing his looks cannot be struck.
            for (; !boss.isDead; boss.OnHit(new() { physicalDamage = boss.MaxHP, attacker = boss.Object })) yield return Wait.NextStep;
        }
    }

    IEnumerator IAfflict()
    {
        var all = new List<EnemyBehaviour>();
        while (true)
        {
            yield return Wait.Seconds(Again);
            all.Clear();
            Scene.All(all);
            foreach (var each in all) each.OnHit(new() { attacker = Object, statusEffects = [(m_status, -1)] });
        }
    }

    IEnumerator IWake(EnemyBehaviour monster)
    {
        yield return Wait.Seconds(Pebble);
        if (monster.IsAlive()) monster.OnHit(new() { physicalDamage = 1, attacker = Object });
    }

    protected override void FixedUpdate()
    {
        if (GameModel.m_hp < GameModel.m_maxHP / 2) GameController.UpdateHP(GameModel.m_maxHP, true);
    }
}
