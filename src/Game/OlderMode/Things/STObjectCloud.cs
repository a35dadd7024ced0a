namespace Wickward.Game;

/// <summary>A pillow in the air: it bears whoever lies down on it, trembles, and bursts into feathers until it is shaken up again.</summary>
public sealed class STObjectCloud : ObjectPlatformCollapsible;
