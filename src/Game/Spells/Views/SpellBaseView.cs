namespace Wickward.Game;

/// <summary>A spell in the world. It stands where the hero's feet were and faces his way.</summary>
public abstract class SpellBaseView : SkillView
{
    /// <summary>Radius of what leaves the hero's hand, with a little room around it.</summary>
    const float Wide = 0.35f;

    public SpellInfo spellInfo { get; private set; } = new();

    public void Init(RLPlayerStats playerStats, SpellInfo info)
    {
        spellInfo = info;
        // A spell that hangs on the hero is mirrored with him.
        if (!info.scaleWithPlayerSize) Object.LocalScale = new(playerStats.Object.LocalScale.X < 0 ? -1 : 1, 1);
        if (info.isInterruptDash && playerStats.isDash) playerStats.Object.Need<RLPlayerController>().OnFireSkill();
        Begin(playerStats, info.basePower, info.values, AttackType.Spell);
    }

    /// <summary>Where a thing leaves this hand: at the hand, or before the wall at which the hero stands, because one that begins in a wall goes nowhere.</summary>
    protected Vector2 Muzzle(SceneObject hand)
    {
        var chest = player.Object.Position with { Y = hand.Position.Y };
        var wall = Physics.CircleCast(chest, Wide, new(direction, 0), MathF.Abs(hand.Position.X - chest.X), GameLayer.Solid);
        return wall.Hit ? chest + new Vector2(direction * wall.Distance, 0) : hand.Position;
    }

    /// <summary>Ends a spell that goes on until it is released; others ignore it.</summary>
    public virtual void ReleaseFire() { }

    /// <summary>A bullet of the spell has met something or has flown long enough.</summary>
    public virtual void OnBulletHit(SpellBulletView bullet) { }
}
