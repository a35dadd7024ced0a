using System.Numerics;

namespace Wickward.Engine;

/// <summary>Base of all controls for pointer and keys. Shrinks while pressed and springs back, also while the game is paused.</summary>
public abstract partial class UiControl : Component
{
    public bool Interactable { get; set; } = true;
    /// <summary>The graphic that shows the control's state; the first one on the object when left out.</summary>
    public UiGraphic? Target { get; set; }
    /// <summary>Sound of a click; a control that cannot be used has another one by itself.</summary>
    public string Sound { get; set; } = "ui_click";

    /// <summary>Picture while pressed; none = only the motion.</summary>
    public SpriteFrame? PressedSprite { get; set; }
    public SpriteFrame? DisabledSprite { get; set; }
    /// <summary>Scale while pressed; 1 = no motion, for controls that another component moves.</summary>
    public float PressedScale { get; set; } = 0.9f;
    /// <summary>Units by which label and icons go down with the pressed picture.</summary>
    public float PressedDrop { get; set; } = 6;
    /// <summary>Whether arrows and Tab reach the control.</summary>
    public bool TakesFocus { get; set; } = true;
    /// <summary>Gets the focus first when keys are used: for the main button of a popup.</summary>
    public bool FocusFirst { get; set; }
    /// <summary>Gets the focus first only if there is no other control: for close buttons.</summary>
    public bool FocusLast { get; set; }

    public bool IsPressed { get; private set; }
    public bool IsFocused => Ui.Focused == this;
    /// <summary>True while the mouse is over the control.</summary>
    public bool IsHovered => Ui.Hovered == this;
    public bool IsLookedAt => Ui.LookedAt == this;
    /// <summary>Gives the control the focus, and scrolls to it if it lies in a list.</summary>
    public void Focus() => Ui.Choose(this);

    /// <summary>True when the control is enabled, interactable and not in a group that is switched off.</summary>
    public bool IsUsable
    {
        get
        {
            if (!Interactable || !IsActiveAndEnabled) return false;
            for (SceneObject? o = Object; o != null; o = o.Parent)
            {
                if (o.UiRect?.Group is not { Enabled: true } group) continue;
                if (!group.Interactable) return false;
                if (group.IgnoreParents) return true;
            }
            return true;
        }
    }

    protected internal virtual void OnPress(Vector2 point) { }
    protected internal virtual void OnRelease(Vector2 point, bool inside) { }
    protected internal virtual void OnDrag(Vector2 point, Vector2 by) { }

    /// <summary>True when drags are for the control and not for the list around it.</summary>
    internal virtual bool KeepsDrag => false;
    /// <summary>Handles an arrow key while the control has the focus; false lets the focus move on.</summary>
    internal virtual bool Steer(Vector2 direction) => false;
    /// <summary>Draws over all parts of the control.</summary>
    internal virtual void DrawOver(Canvas canvas) { }

    internal void Press(Vector2 point)
    {
        if (IsPressed) return;
        IsPressed = true;
        ShowPressed(true);
        OnPress(point);
    }

    internal void Release(Vector2 point, bool inside)
    {
        if (!IsPressed) return;
        IsPressed = false;
        ShowPressed(false);
        if (inside && Sound != "") Ui.Play(Sound);
        OnRelease(point, inside);
        if (inside) Ui.Used.Raise(this);
    }

    internal override void Detach()
    {
        if (IsPressed) Release(default, false);
        if (IsFocused) Ui.Focused = null;
        Rest();
    }
}
