namespace Wickward.Engine;

/// <summary>While its object is shown, only what lies below it can be used, and Escape presses its close button.</summary>
public sealed partial class UiModal : Component
{
    /// <summary>None: Escape is for the game to answer.</summary>
    public Button? CloseButton { get; set; }
    /// <summary>Lies elsewhere and can be used all the same: what a tutorial points at. Keys begin with it.</summary>
    public SceneObject? Guest { get; set; }

    internal override void Attach() => Ui.PushModal(Object);
    internal override void Detach() => Ui.PopModal(Object);
}
