namespace Wickward.Game;

/// <summary>A bramble. Cut, it leaves a stump that can grow again.</summary>
public sealed class ObjectThornChild : STObjectInteractive
{
    Collider m_collider = null!;
    SceneObject m_body = null!;
    string m_deadAudio = "";

    /// <summary>Fells the bramble without a blow.</summary>
    public void Cut()
    {
        if (isDead) return;
        m_currentHP = 0;
        Dead();
    }

    protected override void Dead()
    {
        m_body.SetActive(false);
        m_collider.Enabled = false;
        base.Dead();
    }

    protected override void OnDeadFinish()
    {
        base.OnDeadFinish();
        if (m_deadAudio != "") SoundManager.PlaySoundAt(m_deadAudio, Object.Position);
        skeleton?.Play("idle2", loop: true);
    }

    public void Revive()
    {
        var wasCut = isDead;
        m_currentHP = 1;
        if (!wasCut) return;
        m_body.SetActive(true);
        m_collider.Enabled = true;
        SoundManager.PlaySoundAt("obj-thorn-out", Object.Position);
        skeleton?.Play("revive");
        skeleton?.Queue("idle", loop: true);
    }
}
