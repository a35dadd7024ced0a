namespace Wickward.Game;

/// <summary>Commander buff that calls iron out of the ground under the hero. It rests only when that has come up.</summary>
public sealed class CommanderBuffResonator : CommanderBuffShooter
{
    public override void Init(MonsterController monster, CommanderBuffMonsterItem display)
    {
        base.Init(monster, display);
        m_attackModule.CompleteCallback = null;
        ((VerticalAttackModule)m_attackModule).StartCooldownCallback = Rest;
    }
}
