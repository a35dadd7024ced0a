namespace Wickward.Game;

/// <summary>Commander buff of thick skin: some blows do nothing. Left alone for a while, it grows back whole.</summary>
public sealed class CommanderBuffBlocker : CommanderBuffObject
{
    int m_maxBlockCount = 3;
    float m_blockRestoreCooldown = 6;
    Color m_counterMaxColor = Color.White, m_counterNormalColor = Color.White, m_counterEmptyColor = Color.White;
    [Live] float m_timer;
    [Live] int m_blockCount;

    public override bool Blocks => m_blockCount > 0;

    public int BlockCount
    {
        get => m_blockCount;
        private set
        {
            if (value < 0) return;
            m_blockCount = m_displayItem.Counter = value;
            m_displayItem.CounterColor = value == 0 ? m_counterEmptyColor : value == m_maxBlockCount ? m_counterMaxColor : m_counterNormalColor;
        }
    }

    public override void Init(MonsterController monster, CommanderBuffMonsterItem display)
    {
        base.Init(monster, display);
        display.ActiveCounter(true);
        m_timer = m_blockRestoreCooldown;
        BlockCount = m_maxBlockCount;
    }

    public override void OnHit()
    {
        BlockCount--;
        m_timer = 0;
        m_displayItem.StartCooldown(m_blockRestoreCooldown);
    }

    protected override void Update()
    {
        if (m_timer >= m_blockRestoreCooldown) return;
        m_timer += Time.Delta;
        if (m_timer >= m_blockRestoreCooldown) BlockCount = m_maxBlockCount;
    }
}
