namespace Wickward.Game;

/// <summary>A measure of both things side by side: the better one green, the worse one pale red. What cannot be compared stays white.</summary>
public sealed class SwitchPopupRow : Component
{
    UiImage m_icon = null!;
    UiText m_label = null!, m_old = null!, m_new = null!;

    public void Init(SwitchMeasure? old, SwitchMeasure? offered)
    {
        var any = (offered ?? old)!.Value;
        var alike = old is { } a && offered is { } b && a.Kind == b.Kind;
        m_label.Text = Texts.Get($"swap-{any.Name}");
        m_icon.Sprite = Pictures.Find(any.Icon);
        // Where the sides count differently, each brings its own sign.
        m_icon.Object.SetActive(alike || old == null || offered == null);
        Show(m_old, old, alike ? Gain(offered!.Value, old!.Value) : 0, !m_icon.Object.ActiveSelf);
        Show(m_new, offered, alike ? Gain(old!.Value, offered!.Value) : 0, !m_icon.Object.ActiveSelf);
    }

    static int Gain(SwitchMeasure from, SwitchMeasure to) => Math.Sign(MathF.Round(to.Value - from.Value, 2)) * (to.IsCost ? -1 : 1);

    static void Show(UiText text, SwitchMeasure? measure, int gain, bool withIcon)
    {
        text.Text = measure is not { } m ? "–" : withIcon ? $"<sprite={m.Icon}> {m.Text}" : m.Text;
        text.Color = Palette.Get(gain > 0 ? "uncommon" : gain < 0 ? "harm_pale" : "ash");
    }
}
