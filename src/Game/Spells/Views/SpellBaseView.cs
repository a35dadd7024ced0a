namespace Wickward.Game;

/// <summary>A spell in the world. It stands where the hero's feet were and faces his way.</summary>
public abstract class SpellBaseView : SkillView
{
    public SpellInfo spellInfo { get; private set; } = new();

    public void Init(RLPlayerStats playerStats, SpellInfo info)
    {
        spellInfo = info;
        // A spell that hangs on the hero is mirrored with him.
        if (!info.scaleWithPlayerSize) Object.LocalScale = new(playerStats.Object.LocalScale.X < 0 ? -1 : 1, 1);
        if (info.isInterruptDash && playerStats.isDash) playerStats.Object.Need<RLPlayerController>().OnFireSkill();
        Begin(playerStats, info.basePower, info.values, AttackType.Spell);
    }

    /// <summary>Ends a spell that goes on until it is released; others ignore it.</summary>
    public virtual void ReleaseFire() { }

    /// <summary>A bullet of the spell has met something or has flown long enough.</summary>
    public virtual void OnBulletHit(SpellBulletView bullet) { }
}
