namespace Wickward.Game;

/// <summary>A note for those who build floors, hidden in play.</summary>
public sealed class ObjectNote : Component
{
    protected override void Start() => Object.SetActive(false);
}
