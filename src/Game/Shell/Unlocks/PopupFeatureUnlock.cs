namespace Wickward.Game;

/// <summary>The popup that announces a new feature at home.</summary>
public sealed class PopupFeatureUnlock : PopupUnlock<FeatureInfo>
{
    protected override (SpriteFrame? icon, string name)? Tell() => FeatureBride.HasShowedFeatureUnlockNotification(About.id) ? null : (About.icon, About.name);
    protected override void Confirm() => FeatureBride.MarkShowedFeatureUnlockNotification(About.id);
    protected override void Close() => MainController.ClosePopup(new PopupData(PopupType.FeatureUnlock, false, false));
}
