namespace Wickward.Game;

/// <summary>Gold that was taken, with its picture and what a booster makes of it.</summary>
public sealed class FloatingTextCurrency : FloatingTextPlayerStat
{
    protected override void Move(string content, FloatingTextInfo info)
    {
        var scaling = ResourceBridge.GetResource(ResourceBridge.ID_TRIPLE_GOLD) > 0 ? 3
            : ResourceBridge.GetResource(ResourceBridge.ID_DOUBLE_GOLD) > 0 ? 2 : BoosterIngameBridge.GetCurrentCoinScaling();
        m_textMesh.Text = FormattableString.Invariant($"{info.FirstColor}+{content} <sprite name={info.sprite}>{(scaling > 1 ? $" <size=70%>x{scaling:0.#}" : "")}");
        base.Move(content, info);
    }
}
