namespace Wickward.Game;

/// <summary>Tells of habits that come and go.</summary>
static class TraitController
{
    public static Signal<string> equipTraitEvent = new(), removeTraitEvent = new();
}
