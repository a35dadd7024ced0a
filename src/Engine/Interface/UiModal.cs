namespace Wickward.Engine;

/// <summary>While its object is shown, only what lies below it can be used, and Escape presses its close button.</summary>
public sealed partial class UiModal : Component
{
    /// <summary>None: Escape is for the game to answer.</summary>
    public Button? CloseButton { get; set; }
    /// <summary>Lies elsewhere and can be used all the same: what a tutorial points at. Keys begin with it.</summary>
    public SceneObject? Guest { get; set; }

    /// <summary>A button opened it, though that was some frames ago. One that opens by itself lets keys wait.</summary>
    [Live] public bool IsAsked { get; set; }
    public FirstChoice FirstChoice { get; set; }

    /// <summary>Other things lie in it now than a moment ago: keys wait again, and begin anew.</summary>
    public void Renew() => Ui.Renew(Object);

    internal override void Attach() => Ui.PushModal(Object, IsAsked);
    internal override void Detach() => Ui.PopModal(Object);
}
