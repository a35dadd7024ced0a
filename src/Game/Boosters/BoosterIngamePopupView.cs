using System.Collections;

namespace Wickward.Game;

/// <summary>The helper's offer, written on his board. It costs a sponsor's film.</summary>
public sealed class BoosterIngamePopupView : Component
{
    const string Colour = "#0a7a4c";
    const float m_delayShowNoThanksDuration = 1.25f;

    UiImage m_itemIcon = null!;
    UiText m_itemAmountText = null!, m_itemDescriptionText = null!;
    UiGroup m_noThanksButton = null!;
    [Live] BoosterIngameInfo? m_boosterInfo;

    protected override void Start()
    {
        m_boosterInfo = BoosterIngameModel.config.GetBoosterIngameInfo(BoosterIngameModel.currentBoosterInfoId);
        if (m_boosterInfo == null)
        {
            Log.Error($"no booster {BoosterIngameModel.currentBoosterInfoId}");
            ModuleBridge.CloseBoosterIngamePopup();
            return;
        }
        m_itemIcon.Sprite = m_boosterInfo.icon;
        m_itemAmountText.Text = $"<color={Colour}>{Amount(m_boosterInfo)}</color>";
        m_itemDescriptionText.Text = m_boosterInfo.description;
        m_noThanksButton.Object.SetActive(false);
        StartRoutine(IShowNoThanks());
    }

    /// <summary>What falls beside him tells by itself how much it gives.</summary>
    static string Amount(BoosterIngameInfo info)
    {
        if (info.rewardTypeInfo.layoutObject is not { } template) return info.Amount(1);
        var example = Scene.InstantiateInactive(template);
        var amount = example.Get<LootHealingObject>()?.GetExactIncreaseValue() ?? 0;
        Scene.Destroy(example);
        return amount > 0 ? $"+{amount:0}" : "";
    }

    IEnumerator IShowNoThanks()
    {
        yield return Wait.RealSeconds(m_delayShowNoThanksDuration);
        m_noThanksButton.Alpha = 0;
        m_noThanksButton.Object.SetActive(true);
        m_noThanksButton.Fade(1, 0.25f).SetUnscaled();
    }

    public void GetOfferOnClick() => ModuleBridge.ShowVideoReward(AdsRewardPlacement.BOOSTER_INGAME, () =>
    {
        if (!this.IsAlive() || m_boosterInfo is not { } info) return;
        m_boosterInfo = null;
        TrackingManager.Log("WATCH_AD_NPC_BOOSTER", ("str_value", info.generalName));
        BoosterIngameModel.Take(info);
        ModuleBridge.CloseBoosterIngamePopup();
    });

    public void NoThanksOnClick() => ModuleBridge.CloseBoosterIngamePopup();
}
