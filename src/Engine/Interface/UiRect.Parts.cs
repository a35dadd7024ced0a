namespace Wickward.Engine;

/// <summary>Interface components on the same object, kept so that no frame needs a search.</summary>
public sealed partial class UiRect
{
    static readonly UiGraphic[] s_none = [];

    internal UiGraphic[] Graphics { get; private set; } = s_none;
    internal UiCanvas? Canvas { get; private set; }
    internal UiGroup? Group { get; private set; }
    internal UiMask? Mask { get; private set; }
    internal UiLayout? Layout { get; private set; }
    internal UiLayoutElement? Element { get; private set; }
    internal UiControl? Control { get; private set; }
    internal ScrollView? Scroll { get; private set; }
    internal UiText? Text { get; private set; }

    internal void FindParts(List<Component> components)
    {
        Canvas = null;
        Group = null;
        Mask = null;
        Layout = null;
        Element = null;
        Control = null;
        Scroll = null;
        Text = null;
        var graphics = 0;
        foreach (var c in components)
        {
            if (c.Removed) continue;
            switch (c)
            {
                case UiGraphic g: graphics++; Text ??= g as UiText; break;
                case UiCanvas canvas: Canvas ??= canvas; break;
                case UiGroup group: Group ??= group; break;
                case UiMask mask: Mask ??= mask; break;
                case UiLayout layout: Layout ??= layout; break;
                case UiLayoutElement element: Element ??= element; break;
                case UiControl control: Control ??= control; break;
                case ScrollView scroll: Scroll ??= scroll; break;
            }
        }
        Graphics = graphics == 0 ? s_none : new UiGraphic[graphics];
        foreach (var c in components)
            if (c is UiGraphic g && !c.Removed) Graphics[^graphics--] = g;
    }
}
