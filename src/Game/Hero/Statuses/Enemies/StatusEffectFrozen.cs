namespace Wickward.Game;

/// <summary>Ice around the victim. Its end sets it free.</summary>
public sealed class StatusEffectFrozen : StatusEffectMonsterObject
{
    Template? m_breakEffect;

    public override void ClearStatus()
    {
        base.ClearStatus();
        if (m_breakEffect != null) Scene.Instantiate(m_breakEffect, m_target.Object.Parent).Position = Object.Position;
        (m_target as IFreezable)?.ActiveFrozen(false);
    }
}
