namespace Wickward.Game;

/// <summary>The gramophone record in old rooms. This part only cuts; a moving platform carries it.</summary>
public sealed class STObjectSaw : ObjectTrapBase;
