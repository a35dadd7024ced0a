namespace Wickward.Game;

/// <summary>A question in a cut-scene. Texts are keys; without a text to cancel there is only one answer. After TimeWait seconds the answer is no.</summary>
public sealed record CutSceneBoard(string Message, string TextOk, string TextCancel, bool ShowAds, int TimeWait);
