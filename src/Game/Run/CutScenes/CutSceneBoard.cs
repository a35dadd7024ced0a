namespace Wickward.Game;

/// <summary>A question of a scene. Texts are keys; without a cancel text there is only one answer. Seconds: after them the answer is no.</summary>
public sealed record CutSceneBoard(string Message, string TextOk, string TextCancel, bool ShowAds, int TimeWait);
