using System.Numerics;

namespace Wickward.Engine;

/// <summary>Arranges its children: rows, columns or a grid.</summary>
public sealed partial class UiLayout : Component
{
    public LayoutKind Kind { get; set; }
    public Vector2 Spacing { get; set; }
    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }
    public Vector2 Align { get; set; } = new(0.5f);
    public Vector2 Cell { get; set; } = new(100);
    public int Columns { get; set; }
    public bool StretchWidth { get; set; }
    public bool StretchHeight { get; set; }
    public bool FitWidth { get; set; }
    public bool FitHeight { get; set; }
    public bool Reverse { get; set; }
    public void Refresh() => throw new NotImplementedException();
}

public enum LayoutKind { Row, Column, Grid }

/// <summary>What an element asks of the layout that it stands in.</summary>
public sealed partial class UiLayoutElement : Component
{
    public bool Ignore { get; set; }
    public Vector2 Min { get; set; }
    public Vector2 Preferred { get; set; } = new(-1);
    public Vector2 Flexible { get; set; }
}

/// <summary>Cuts off what lies outside its rectangle, for drawing and for taps.</summary>
public sealed partial class UiMask : Component;

/// <summary>Scrolls its content by drag, wheel and keyboard; keeps its speed when let go and springs back at the ends.</summary>
public sealed partial class ScrollView : Component
{
    public UiRect Content { get; set; } = null!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    /// <summary>0 at the start, 1 at the end.</summary>
    public float Position { get; set; }
    public void ScrollTo(UiRect child, float seconds = 0.3f) => throw new NotImplementedException();
    public event Action? Scrolled;
}

/// <summary>A list of any length with only as many rows as are seen.</summary>
public sealed partial class ScrollList : Component
{
    public ScrollView View { get; set; } = null!;
    public SceneObject Row { get; set; } = null!;
    public float RowSize { get; set; } = 100;
    public float Gap { get; set; }
    /// <summary>Fills a row: the row's object and its index.</summary>
    public void Show(int count, Action<SceneObject, int> fill) => throw new NotImplementedException();
    public void Refresh() => throw new NotImplementedException();
    public void ScrollTo(int index, float seconds = 0.3f) => throw new NotImplementedException();
}
