namespace Wickward.Game;

/// <summary>A note for whoever builds floors. Nobody sees it in play.</summary>
public sealed class ObjectNote : Component
{
    protected override void Start() => Object.SetActive(false);
}
