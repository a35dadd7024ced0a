using System.Numerics;

namespace Wickward.Engine;

/// <summary>Something that can be chosen with pointer and keyboard.</summary>
public abstract partial class UiControl : Component
{
    public bool Interactable { get; set; } = true;
    public UiGraphic? Target { get; set; }
    /// <summary>Sound of a tap; the disabled sound comes by itself.</summary>
    public string Sound { get; set; } = "ui_click";
    public bool IsPressed => throw new NotImplementedException();
    public bool IsFocused => throw new NotImplementedException();
    public void Focus() => throw new NotImplementedException();
    protected internal virtual void OnPress(Vector2 point) { }
    protected internal virtual void OnRelease(Vector2 point, bool inside) { }
    protected internal virtual void OnDrag(Vector2 point, Vector2 by) { }
}

/// <summary>Press shrinks, release springs back. Handlers come from data rows or from code.</summary>
public sealed partial class Button : UiControl
{
    public event Action? Clicked;
    public event Action? Pressed;
    public event Action? Released;
    /// <summary>Handlers from data: object or component, method, argument.</summary>
    public List<Handler> OnClick { get; set; } = [];
    /// <summary>Pictures for the three states; none = only the motion.</summary>
    public SpriteFrame? PressedSprite { get; set; }
    public SpriteFrame? DisabledSprite { get; set; }
    /// <summary>Taps as a person would: with motion, sound and handlers.</summary>
    public void Click() => throw new NotImplementedException();
    public void ClearClicked() => throw new NotImplementedException();
}

/// <summary>A row {target, method, argument} in data that is called by name.</summary>
public sealed class Handler
{
    public Component? Target { get; set; }
    public string Method { get; set; } = "";
    public string? Argument { get; set; }
    public void Call() => throw new NotImplementedException();
}

public sealed partial class Toggle : UiControl
{
    public bool IsOn { get; set; }
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }
    public event Action<bool>? Changed;
    public void SetWithoutEvent(bool on) => throw new NotImplementedException();
}

public sealed partial class Slider : UiControl
{
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Value { get; set; }
    public bool WholeNumbers { get; set; }
    public UiImage? Bar { get; set; }
    public UiRect? Handle { get; set; }
    public event Action<float>? Changed;
    public void SetWithoutEvent(float value) => throw new NotImplementedException();
}

public sealed partial class TextInput : UiControl
{
    public string Text { get; set; } = "";
    public UiText? Label { get; set; }
    public UiText? Hint { get; set; }
    public int MaxLength { get; set; } = 32;
    public event Action<string>? Changed;
    public event Action<string>? Submitted;
}
