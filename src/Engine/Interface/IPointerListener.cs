namespace Wickward.Engine;

/// <summary>
/// For components that answer to the pointer without being a control: on an interface element or on an object of the
/// world with a collider. Hears also what happens to a control on the same object.
/// </summary>
public interface IPointerListener
{
    void OnPointerDown() { }
    void OnPointerUp() { }
    /// <summary>Let go where it was pressed.</summary>
    void OnPointerClick() { }
    /// <summary>The pressed pointer came onto the object, by pressing or by sliding.</summary>
    void OnPointerEnter() { }
    void OnPointerExit() { }
}
