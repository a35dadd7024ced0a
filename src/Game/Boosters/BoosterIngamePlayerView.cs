namespace Wickward.Game;

/// <summary>The magnet in the hero's coat: gold comes to him. One that he has learned to carry at home reaches less far than one of this run.</summary>
public sealed class BoosterIngamePlayerView : Component
{
    const int MAGNET_REWARD_TYPE_ID = BoosterIngameBridge.BOOSTER_INGAME_REWARD_TYPE_ID_MAGNET;

    CircleCollider m_magnet = null!;
    [Live] float m_farReach;

    protected override void Start()
    {
        m_farReach = m_magnet.Radius;
        Reach(BoosterIngameModel.IsBoosterRewardTypeActivated(MAGNET_REWARD_TYPE_ID) ? m_farReach : UpgradeTreeBridge.MagnetReach);
        BoosterIngameController.activeBoosterRewardTypeEvent += OnActive;
        GameController.activeMagnetEvent += () => Reach(m_farReach);
    }

    void OnActive(int rewardType)
    {
        if (rewardType == MAGNET_REWARD_TYPE_ID) Reach(m_farReach);
    }

    void Reach(float steps)
    {
        m_magnet.Object.SetActive(steps > 0);
        if (steps > 0) m_magnet.Radius = steps;
    }
}
