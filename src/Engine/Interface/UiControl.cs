using System.Numerics;

namespace Wickward.Engine;

/// <summary>Something that can be chosen with pointer and keyboard. Press shrinks, release springs back, also while the game stands still.</summary>
public abstract partial class UiControl : Component
{
    public bool Interactable { get; set; } = true;
    /// <summary>The picture of the control; the first one on the object when left out.</summary>
    public UiGraphic? Target { get; set; }
    /// <summary>Sound of a tap; the disabled sound comes by itself.</summary>
    public string Sound { get; set; } = "ui_click";

    /// <summary>Pictures for the three states; none = only the motion.</summary>
    public SpriteFrame? PressedSprite { get; set; }
    public SpriteFrame? DisabledSprite { get; set; }
    /// <summary>Size while pressed; 1 = no motion, for controls that are moved by a component of their own.</summary>
    public float PressedScale { get; set; } = 0.9f;
    /// <summary>How far label and icons go down with the pressed picture.</summary>
    public float PressedDrop { get; set; } = 6;
    /// <summary>Can be reached with arrows and Tab.</summary>
    public bool TakesFocus { get; set; } = true;
    /// <summary>Chosen first when keys are used: the main button of a popup.</summary>
    public bool FocusFirst { get; set; }
    /// <summary>Chosen first only where there is nothing else: the way out.</summary>
    public bool FocusLast { get; set; }

    public bool IsPressed { get; private set; }
    public bool IsFocused => Ui.Focused == this;
    /// <summary>The mouse rests on it.</summary>
    public bool IsHovered => Ui.Hovered == this;
    public bool IsLookedAt => Ui.LookedAt == this;
    public void Focus() => Ui.Focused = this;

    /// <summary>Enabled, interactable and not in a group that is switched off.</summary>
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

    /// <summary>Drags are for the control and not for the list that it stands in.</summary>
    internal virtual bool KeepsDrag => false;
    /// <summary>An arrow key while focused; false when the focus shall move on.</summary>
    internal virtual bool Steer(Vector2 direction) => false;
    /// <summary>On top of everything that the control consists of.</summary>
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
