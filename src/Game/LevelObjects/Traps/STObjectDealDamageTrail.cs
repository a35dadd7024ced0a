using System.Collections;

namespace Wickward.Game;

/// <summary>A row of small blasts that runs along the ground from where something heavy has struck.</summary>
public sealed class STObjectDealDamageTrail : Component
{
    const float Gone = 3;

    /// <summary>Units from one blast to the next.</summary>
    float m_effectDistance = 1;
    /// <summary>Seconds in which a blast hurts, and as many until the next.</summary>
    float m_beat = 0.02f;
    Template m_effect = null!;
    string m_audioExplode = "obj-deal-damage-trail-blast";
    [Live] int m_damage;
    [Live] SceneObject? m_attacker;

    public float Distance => m_effectDistance;

    /// <summary>Sets damage and attacker, before the blasts run.</summary>
    public void UpdateDamage(int damage, SceneObject attacker) => (m_damage, m_attacker) = (damage, attacker);

    /// <summary>Lets the blasts run, to the right with 1, to the left with -1.</summary>
    public void Init(int maxQuantity, int direction)
    {
        StartRoutine(Run(maxQuantity, direction));
        Scene.Destroy(Object, Gone);
    }

    IEnumerator Run(int count, int direction)
    {
        // The row ends with its sender, also in the middle of a frame.
        for (var i = 1; i <= count && Object.Alive; i++)
        {
            var blast = Scene.Instantiate(m_effect, Object, Object.ToWorld(new(m_effectDistance * direction * i, 0)));
            var area = blast.GetInChildren<STObjectDealDamage>()!;
            area.UpdateDamage(m_damage, m_attacker ?? Object);
            SoundManager.PlaySoundAt(m_audioExplode, blast.Position, 10);
            yield return Wait.Seconds(m_beat);
            if (area.IsAlive()) area.Get<Collider>()!.Enabled = false;
            yield return Wait.Seconds(m_beat);
        }
    }
}
