namespace Wickward.Game;

/// <summary>Shows the boosters that were taken, below the gold, and the factor of the gold.</summary>
public sealed class BoosterIngameGameUIView : Component
{
    const float IconAlone = 64;

    Template m_itemExample = null!;
    SceneObject m_contentLayout = null!;
    UiText m_coinScalingText = null!;
    [Live] readonly Dictionary<int, SceneObject> m_items = [];

    protected override void Start()
    {
        BoosterIngameController.updateBoosterUsedEvent += OnUsed;
        BoosterIngameController.updateCurrentCoinScalingEvent += CheckingActiveCoinScaling;
        BoosterIngameModel.UpdateCoinScaling();
        foreach (var (id, uses) in BoosterIngameModel.Uses) Show(id, uses);
    }

    void OnUsed(int boosterId, int amount) => Show(boosterId, BoosterIngameModel.Uses.First(use => use.Id == boosterId).Uses);

    void Show(int boosterId, int uses)
    {
        if (BoosterIngameModel.config.GetBoosterIngameInfo(boosterId) is not { isShowOnUIAfterUsed: true } info) return;
        if (!m_items.TryGetValue(boosterId, out var item)) m_items[boosterId] = item = Scene.Instantiate(m_itemExample, m_contentLayout);
        item.Find("icon")!.Need<UiImage>().Sprite = info.icon;
        var amount = info.Amount(uses);
        item.Find("label")!.Need<UiText>().Text = amount;
        // Some boosters need no number.
        if (amount == "") item.Need<UiRect>().Size = new(IconAlone, item.Need<UiRect>().Size.Y);
    }

    void CheckingActiveCoinScaling()
    {
        var scaling = BoosterIngameBridge.GetCurrentCoinScaling();
        m_coinScalingText.Text = scaling > 1 ? FormattableString.Invariant($"X{scaling:0.##}") : "";
    }
}
