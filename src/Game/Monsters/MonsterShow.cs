using System.Collections;

namespace Wickward.Game;

/// <summary>Lets a monster or a boss attack a hero who stands still and cannot die, to look at its blows. <see cref="FightName"/> tells what can be asked for.</summary>
public sealed class MonsterShow : Component
{
    const string Hall = "level-w0-test-1";
    /// <summary>Height for bosses who fly, because their place is the middle of the body.</summary>
    const float FlyerHeight = 3;
    /// <summary>Seconds after which a pebble wakes a monster that sleeps.</summary>
    const float Pebble = 1;
    /// <summary>Seconds from one status to the next.</summary>
    const float Again = 3;
    /// <summary>Seconds that a monster lives whose end is asked for.</summary>
    const float Life = 2;

    FightName m_fight = null!;

    public static void Open(string name)
    {
        var fight = FightName.Read(name);
        if (!fight.IsFloor && !Template.Exists(fight.What))
        {
            Log.Error($"no monster '{fight.What}'{Spelling.Hint(fight.What, EnemyModel.Species)}");
            return;
        }
        FloorVisit.Open(!fight.IsFloor ? Hall : fight.At == null ? fight.What : $"{fight.What}@{fight.At}");
        var show = new SceneObject("show");
        show.Add<MonsterShow>().m_fight = fight;
        if (fight.HasAreas) show.Add<HurtAreas>();
    }

    protected override void Start()
    {
        if (m_fight.Status >= 0) StartRoutine(IAfflict());
        if (m_fight.IsFloor)
        {
            var bosses = new List<BossBehavior>();
            Scene.All(bosses);
            foreach (var each in bosses) each.ShowPhase(m_fight.Rank);
            // The camera follows bosses. A guardian comes when his door shuts.
            if (bosses.Count > 0) GameController.BossAppear();
            else GameController.DoTrigger("guard-1", true, null);
            if (m_fight.Dies) StartRoutine(IEnd(bosses));
            return;
        }
        var floor = Scene.First<FloorView>()!;
        var shown = MonsterManager.Bring(Template.Load(m_fight.What), floor.StartPlace + new Vector2(m_fight.Distance, 0), floor.Object, m_fight.Rank, false, m_fight.Buffs);
        // Monsters with ranks are placed where they would come down.
        if (shown.Get<Body>() is null or { GravityScale: 0 } && shown.Get<MonsterController>() == null) shown.Position += new Vector2(0, FlyerHeight);
        // All others turn to him by themselves.
        if (m_fight.Distance > 0 && shown.Get<STObjectMonster>() != null) shown.LocalScale *= new Vector2(-1, 1);
        if (shown.Get<BossBehavior>() is { } boss)
        {
            boss.ShowPhase(m_fight.Rank);
            // The camera follows him.
            GameController.BossAppear();
        }
        if (RoomMonster.Of(shown) is not { } monster) return;
        if (!monster.startBehaviour) monster.StartBehaviour();
        if (monster.IsAsleep) StartRoutine(IWake(monster));
        if (m_fight.Dies) StartRoutine(IPerish(monster));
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
        var (all, status) = (new List<EnemyBehaviour>(), m_fight.Status);
        while (true)
        {
            yield return Wait.Seconds(Again);
            all.Clear();
            Scene.All(all);
            foreach (var each in all) each.OnHit(new() { attacker = Object, statusEffects = [(status, -1)] });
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
