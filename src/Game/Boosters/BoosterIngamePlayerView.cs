namespace Wickward.Game;

/// <summary>The magnet in the hero's coat: gold comes to him from afar.</summary>
public sealed class BoosterIngamePlayerView : Component
{
    const int MAGNET_REWARD_TYPE_ID = BoosterIngameBridge.BOOSTER_INGAME_REWARD_TYPE_ID_MAGNET;

    SceneObject m_magnet = null!;

    protected override void Start()
    {
        m_magnet.SetActive(BoosterIngameModel.IsBoosterRewardTypeActivated(MAGNET_REWARD_TYPE_ID));
        BoosterIngameController.activeBoosterRewardTypeEvent += OnActive;
    }

    void OnActive(int rewardType)
    {
        if (rewardType == MAGNET_REWARD_TYPE_ID) m_magnet.SetActive(true);
    }
}
