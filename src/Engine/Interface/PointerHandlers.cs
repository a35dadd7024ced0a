namespace Wickward.Engine;

/// <summary>Handlers from data for everything that a pointer does on an object.</summary>
public sealed partial class PointerHandlers : Component, IPointerListener
{
    public List<Handler> Down { get; set; } = [];
    public List<Handler> Up { get; set; } = [];
    public List<Handler> Click { get; set; } = [];
    public List<Handler> Enter { get; set; } = [];
    public List<Handler> Exit { get; set; } = [];

    public void OnPointerDown() => Handler.Call(Down);
    public void OnPointerUp() => Handler.Call(Up);
    public void OnPointerClick() => Handler.Call(Click);
    public void OnPointerEnter() => Handler.Call(Enter);
    public void OnPointerExit() => Handler.Call(Exit);
}
