namespace Wickward.Game;

/// <summary>A pillow in the air that trembles under the hero, bursts into feathers, and comes back after a while.</summary>
public sealed class STObjectCloud : ObjectPlatformCollapsible;
