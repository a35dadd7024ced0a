namespace Wickward.Engine;

/// <summary>Something seen on a canvas.</summary>
public abstract class UiGraphic : Component
{
    public Color Color { get; set; } = Color.White;
    /// <summary>Takes taps, or lets them through.</summary>
    public bool TakesInput { get; set; } = true;
    public float Grey { get; set; }
    public float Brightness { get; set; } = 1;
    public UiRect Rect => throw new NotImplementedException();
    protected internal abstract void Draw(Canvas canvas, Color tint);
}

public sealed partial class UiImage : UiGraphic
{
    /// <summary>In data the key of the picture; none = a plain rectangle.</summary>
    public SpriteFrame? Sprite { get; set; }
    public SpriteMode Mode { get; set; }
    public FillKind FillKind { get; set; }
    public float Fill { get; set; } = 1;
    public bool KeepShape { get; set; }
    public void UseOwnSize() => throw new NotImplementedException();
    protected internal override void Draw(Canvas canvas, Color tint) => throw new NotImplementedException();
}

public sealed partial class UiText : UiGraphic
{
    /// <summary>Rich text; in data a text may be a key of the text table: "@settings-title".</summary>
    public string Text { get; set; } = "";
    public float FontSize { get; set; } = 30;
    /// <summary>Inter-SemiBold for labels, Inter-Bold for numbers and titles.</summary>
    public string Font { get; set; } = "Inter-SemiBold";
    public TextAlign Align { get; set; } = TextAlign.Centre;
    public TextPlace Place { get; set; } = TextPlace.Middle;
    public Color Outline { get; set; } = Color.Clear;
    public float OutlineWidth { get; set; }
    public Color Shadow { get; set; } = Color.Clear;
    public float Spacing { get; set; }
    public float Stretch { get; set; } = 1;
    public bool Wrap { get; set; } = true;
    /// <summary>Shrinks down to this size to fit; 0 = never.</summary>
    public float MinSize { get; set; }
    /// <summary>The rectangle takes the size of the text.</summary>
    public bool FitWidth { get; set; }
    public bool FitHeight { get; set; }
    public int VisibleLetters { get; set; } = int.MaxValue;
    public System.Numerics.Vector2 PreferredSize => throw new NotImplementedException();
    protected internal override void Draw(Canvas canvas, Color tint) => throw new NotImplementedException();
}
