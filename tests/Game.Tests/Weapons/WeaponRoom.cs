namespace Wickward.Game.Tests;

/// <summary>The hero among things that remember how they were struck. Nobody has luck.</summary>
public abstract class WeaponRoom : HeroRoom
{
    protected sealed class Target : STObjectInteractive, IMonsterStatusEffect
    {
        public readonly List<(long frame, DamageDealerInfo hit)> Hits = [];
        public int Status = -1;

        public bool IsKillable => true;
        public bool HasStatusEffect(int statusId) => statusId == Status;
        public override void OnHit(DamageDealerInfo info) => Hits.Add((Time.Frame, info));
    }

    /// <summary>Puts a target so far from the hero's feet.</summary>
    protected Target PutTarget(float x, float y = 1)
    {
        var o = new SceneObject("target", Scene.First<FloorView>()!.Object) { Position = Place + new Vector2(x, y), Layer = GameLayer.MonsterHit };
        o.Add<BoxCollider>().IsTrigger = true;
        return o.Add<Target>();
    }

    protected void EnterWithoutLuck()
    {
        EnterHall();
        Change(new() { baseStatModifiers = [new() { baseCharacterStatType = BaseCharacterStatType.CriticalChance, multiplicativeValue = -1 }] });
    }

    protected void EnterWith(int piece, int rarity = 0)
    {
        EnterWithoutLuck();
        WeaponBridge.Wield(piece, rarity);
        Frames(5);
    }

    protected static void Change(GenericModifier modifier) => ModuleBridge.AddModifierProvider(modifier, true);
}
