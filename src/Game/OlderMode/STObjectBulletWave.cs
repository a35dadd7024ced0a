using System.Collections;

namespace Wickward.Game;

/// <summary>A shock wave that runs both ways along a surface, stone by stone, until this ends or something is in the way.</summary>
public sealed class STObjectBulletWave : Component
{
    const float Between = 0.2f, Hurting = 0.1f, Last = 1;

    Template m_effect = null!;
    float m_effectDistance = 1;
    int m_damage = 10;
    string m_audioExplode = "obj-old-bullet-wave-out";
    [Live] int m_childCount;
    [Live] readonly bool[] m_ends = new bool[2];

    /// <summary>Runs by itself when it stands on a floor.</summary>
    protected override void Start()
    {
        if (m_childCount > 0) return;
        UpdateDamage(MapBridge.GetTrapDamage(m_damage));
        Init(10);
    }

    public void UpdateDamage(int damage) => m_damage = damage;

    /// <summary>Starts the wave with so many stones, both ways together.</summary>
    public void Init(int maxChild)
    {
        m_childCount = maxChild;
        StartRoutine(ISpread());
    }

    IEnumerator ISpread()
    {
        for (var i = 1; i <= m_childCount / 2; i++)
        {
            for (var way = 0; way < 2; way++)
            {
                if (m_ends[way]) continue;
                var at = new Vector2((way == 0 ? -i : i) * m_effectDistance, 0);
                if (IsOpen(at)) StartRoutine(IFire(at));
                else m_ends[way] = true;
            }
            if (m_ends[0] && m_ends[1]) break;
            GameController.ShakeCameraWeak();
            yield return Wait.Seconds(Between);
        }
        Scene.Destroy(Object, Last);
    }

    /// <summary>True when there is a surface with nothing on it.</summary>
    bool IsOpen(Vector2 at)
    {
        var (above, down) = (Object.ToWorld(at + new Vector2(0, 0.5f)), Object.ToWorld(at) - Object.ToWorld(at + Vector2.UnitY));
        return Physics.FreeRay(above, down, 0.8f, GameLayer.Solid | GameLayer.HeroGround) is { Hit: true, Distance: > 0 };
    }

    IEnumerator IFire(Vector2 at)
    {
        var stone = Scene.Instantiate(m_effect, Object);
        stone.LocalPosition = at;
        // The crack of each stone stays until the wave ends.
        stone.Need<Skeleton>().Play("fire");
        var dealer = stone.GetInChildren<STObjectDealDamage>()!;
        dealer.UpdateDamage(m_damage, Object);
        SoundManager.PlaySoundAt(m_audioExplode, stone.Position, 10);
        yield return Wait.Seconds(Hurting);
        dealer.Object.SetActive(false);
    }
}
