namespace Wickward.Game;

/// <summary>Base of popups that are about something. What the opener has passed on is in <see cref="About"/> from <c>Awake</c> on.</summary>
public abstract class PopupView<TAbout> : Component, IPopupView
{
    [Live] protected TAbout About { get; private set; } = default!;

    void IPopupView.Receive(object? about)
    {
        if (about is TAbout given) About = given;
        // A nullable type allows a popup about nothing.
        else if (about != null || Nullable.GetUnderlyingType(typeof(TAbout)) == null) throw new ArgumentException($"{GetType().Name} is about a {typeof(TAbout).Name}, not about {about ?? "nothing"}");
    }
}
