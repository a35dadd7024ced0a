namespace Wickward.Engine;

/// <summary>
/// A component that reacts to the pointer without being a control: on an interface element or on an object of the
/// world with a collider. Also gets the calls for a control on the same object.
/// </summary>
public interface IPointerListener
{
    void OnPointerDown() { }
    void OnPointerUp() { }
    /// <summary>Called when the pointer is released on the object on which it was pressed.</summary>
    void OnPointerClick() { }
    /// <summary>Called when the pressed pointer comes onto the object, by pressing or by sliding.</summary>
    void OnPointerEnter() { }
    void OnPointerExit() { }
}
