namespace Wickward.Game;

/// <summary>Sends some keys of a pool, each at most once.</summary>
public class ObjectTriggerRandom : ZoneTrigger
{
    [Sends] string[] m_keys = [];
    /// <summary>Least and most keys that are sent.</summary>
    (int Least, int Most) m_randomCountRange;
    bool m_value = true;

    protected override bool Ready => m_keys.Length > 0;
    protected override void OnTriggerStay(Collider other) => OnTriggerEnter(other);

    protected override void ActivateTrigger()
    {
        foreach (var key in GetRandomKey()) GameController.DoTrigger(key, m_value, null);
    }

    public string[] GetRandomKey()
    {
        var pool = new List<string>(m_keys);
        Chance.Shuffle(pool);
        return [.. pool[..Math.Clamp(Chance.Range(m_randomCountRange.Least, m_randomCountRange.Most + 1), 0, pool.Count)]];
    }
}
