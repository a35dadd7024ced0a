namespace Wickward.Game;

/// <summary>Signals for traits that the hero gets and loses.</summary>
static class TraitController
{
    public static Signal<string> equipTraitEvent = new(), removeTraitEvent = new();
}
