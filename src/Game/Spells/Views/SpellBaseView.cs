namespace Wickward.Game;

/// <summary>A spell in the world. It stands where the hero's feet were and faces his way.</summary>
public abstract class SpellBaseView : SkillView
{
    public SpellInfo spellInfo { get; private set; } = new();

    public void Init(RLPlayerStats playerStats, SpellInfo info)
    {
        spellInfo = info;
        // What hangs on the hero is mirrored with him.
        if (!info.scaleWithPlayerSize) Object.LocalScale = new(playerStats.Object.LocalScale.X < 0 ? -1 : 1, 1);
        if (info.isInterruptDash && playerStats.isDash) playerStats.Object.Need<RLPlayerController>().OnFireSkill();
        Begin(playerStats, info.basePower, info.values, AttackType.Spell);
    }

    /// <summary>The player lets go. Spells that end by themselves do not care.</summary>
    public virtual void ReleaseFire() { }

    /// <summary>Something of the spell has met somebody or something, or has flown long enough.</summary>
    public virtual void OnBulletHit(SpellBulletView bullet) { }
}
