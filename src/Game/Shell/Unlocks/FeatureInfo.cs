namespace Wickward.Game;

/// <summary>A feature of the home screen. Its name and picture are found by its id: feature-shop, shop.</summary>
public sealed class FeatureInfo
{
    /// <summary>Order of announcements, lowest first.</summary>
    public int priority;
    public string id = "";
    SpriteFrame? m_icon;

    public string name => Texts.Get($"feature-{id}");
    public SpriteFrame? icon => m_icon ??= Pictures.Find(id);
}
