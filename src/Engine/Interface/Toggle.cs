using System.Numerics;

namespace Wickward.Engine;

/// <summary>A switch, which shows one of two marks for on and off.</summary>
public sealed partial class Toggle : UiControl
{
    bool m_on;

    public bool IsOn
    {
        get => m_on;
        set
        {
            if (m_on == value) return;
            SetWithoutEvent(value);
            Changed.Raise(value, this);
        }
    }

    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }
    /// <summary>Lets only one of the toggles with this setting below the same parent be on, as for tabs and choices.</summary>
    public bool OneOfMany { get; set; }
    /// <summary>The page that a tab opens, to which the focus goes.</summary>
    [Live] public SceneObject? Page { get; set; }
    public event Action<bool>? Changed;

    public void SetWithoutEvent(bool on)
    {
        m_on = on;
        ShowMarks();
        if (on && OneOfMany) SwitchOthersOff();
    }

    protected internal override void OnRelease(Vector2 point, bool inside)
    {
        if (inside && !(OneOfMany && m_on)) IsOn = !m_on;
    }

    internal override void Attach() => ShowMarks();

    void ShowMarks()
    {
        OnMark?.SetActive(m_on);
        OffMark?.SetActive(!m_on);
    }

    void SwitchOthersOff()
    {
        if (Object?.Parent is not { } parent) return;
        var children = parent.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].Get<Toggle>() is { OneOfMany: true } other && other != this) other.IsOn = false;
    }
}
