using System.Collections;

namespace Wickward.Game;

/// <summary>Boxes, barrels and pots: they burst and drop what was in them, once.</summary>
public sealed class ObjectBreakableBox : ObjectBreakable
{
    float m_brokenDelay = 0.02f;
    string[] m_audiosBreak = ["obj-box-break"];
    Template? m_effectBroken;
    Collider m_collider = null!;
    [Live] bool m_droppedLoot;

    protected override void Start() => skeleton?.Play("idle", loop: true);

    protected override void Dead()
    {
        base.Dead();
        StartRoutine(Break());
    }

    IEnumerator Break()
    {
        yield return Wait.Seconds(m_brokenDelay);
        // Barrels and pots have sounds of their own.
        var own = $"obj-{skeleton?.Skin}-break";
        SoundManager.PlaySoundAt(Sounds.Exists(own) ? own : Chance.Pick(m_audiosBreak), Object.Position);
        m_collider.Enabled = false;
        if (myRigidbody != null) myRigidbody.Simulated = false;
        DropItem();
    }

    void DropItem()
    {
        if (m_droppedLoot) return;
        m_droppedLoot = true;
        LootBridge.LootBreakable(new(Middle));
    }

    protected override void OnDeadFinish()
    {
        base.OnDeadFinish();
        // A thing without a clip for its end is gone before it has burst.
        DropItem();
        if (m_effectBroken != null) Scatter(m_effectBroken, Middle);
        Scene.Destroy(Object);
    }
}
