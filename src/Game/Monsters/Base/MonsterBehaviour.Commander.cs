namespace Wickward.Game;

/// <summary>What a commander carries, and the shelter that it gives to others.</summary>
public abstract partial class MonsterBehaviour
{
    const float ShieldTint = 0.6f;

    protected Template? effectOnHitShield;
    protected Color m_overlayColor = Palette.Get("armour");
    [Live] IReadOnlyDictionary<CommanderBuffType, CommanderBuffObject> m_commanderBuff = new Dictionary<CommanderBuffType, CommanderBuffObject>();
    /// <summary>Number of banners that shelter it.</summary>
    [Live] int m_shields;

    public SceneObject? Hero => player.IsAlive() ? player.Object : null;
    public GenericModifierTypeBase? TornArmour => (Buff(CommanderBuffType.Shredder) as CommanderBuffShredder)?.GetShredderStatModifier();
    bool Shielded => m_shields > 0;
    CommanderBuffVengeful? Vengeful => Buff(CommanderBuffType.Vengeful) as CommanderBuffVengeful;

    CommanderBuffObject? Buff(CommanderBuffType type) => m_commanderBuff.GetValueOrDefault(type);

    float Bonus(MonsterStatType stat)
    {
        var sum = 0f;
        foreach (var (_, buff) in m_commanderBuff) sum += buff.GetBonusStats(stat);
        return sum;
    }

    /// <summary>Tells all buffs of a hit. Whether one of them blocks it was settled before they change.</summary>
    bool ApplyCommanderBuffEffects()
    {
        var blocked = false;
        foreach (var (_, buff) in m_commanderBuff) blocked |= buff.Blocks;
        foreach (var (_, buff) in m_commanderBuff) buff.OnHit();
        return blocked;
    }

    /// <summary>Leaves it with one point and out of reach after a blow that should have killed it, if a buff gives it that once.</summary>
    void TakeLastStand()
    {
        if (!isDead || Vengeful is not { Activated: false } last) return;
        m_currentHP = 1;
        last.ActivateBuff(ShowShield);
        ShowShield();
    }

    public void ActiveShield(bool active)
    {
        if (active && !Shielded) SoundManager.PlaySoundAt("buff-shield-on", Object.Position);
        m_shields += active ? 1 : -1;
        ShowShield();
    }

    void ShowShield()
    {
        if (skeleton == null) return;
        var on = !isDead && (Shielded || Vengeful is { Invulnerable: true });
        skeleton.Overlay = on ? ShieldTint : 0;
        skeleton.FillColor = m_overlayColor;
    }

    /// <summary>Shows or hides its signs, and wakes or rests its buffs. Asleep it passes for a thing.</summary>
    protected void ShowBuffs(bool shown)
    {
        m_statuses?.ShowSigns(shown);
        foreach (var (_, buff) in m_commanderBuff) buff.Object.SetActive(shown);
    }

    void DropBuffs()
    {
        foreach (var (_, buff) in m_commanderBuff) Scene.Destroy(buff.Object);
        m_commanderBuff = new Dictionary<CommanderBuffType, CommanderBuffObject>();
        ShowShield();
    }
}
