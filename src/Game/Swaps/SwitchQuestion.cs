namespace Wickward.Game;

/// <summary>The two things that a popup compares, and what happens when the hero takes the offered one, which it knows by its id.</summary>
public abstract class SwitchQuestion : PopupView<int>
{
    public abstract PopupType Popup { get; }
    /// <summary>Place of a sponsor's film between the answer and the swap.</summary>
    public abstract string Placement { get; }
    public abstract SwitchOffer Current { get; }
    public abstract SwitchOffer Offered { get; }
    public abstract void Switch();

    protected static string Seconds(float seconds) => Texts.Get("seconds", string.Create(ModuleStringUtils.Numbers, $"{seconds:0.#}"));
}
