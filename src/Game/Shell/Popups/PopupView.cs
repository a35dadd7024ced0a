namespace Wickward.Game;

/// <summary>A popup that is about something: what its opener has passed along is here from <c>Awake</c> on.</summary>
public abstract class PopupView<TAbout> : Component, IPopupView
{
    [Live] protected TAbout About { get; private set; } = default!;

    void IPopupView.Receive(object? about)
    {
        if (about is TAbout given) About = given;
        // "int?" says that there need not be anything.
        else if (about != null || Nullable.GetUnderlyingType(typeof(TAbout)) == null) throw new ArgumentException($"{GetType().Name} is about a {typeof(TAbout).Name}, not about {about ?? "nothing"}");
    }
}
