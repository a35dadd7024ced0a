namespace Wickward.Game;

/// <summary>The talent in the hero's care. None holds him yet.</summary>
public sealed class TalentPlayerView : Component
{
    public bool isBlockMove => false;
}
