namespace Wickward.Game;

/// <summary>A gramophone record that knows one way. What moves it is a planned round; this only cuts.</summary>
public sealed class STObjectSaw : ObjectTrapBase;
