namespace Wickward.Game;

/// <summary>A piece of music and how it comes: seconds to fade the old one out and the new one in.</summary>
public readonly record struct BackgroundMusicInfo(string clip, (float fadeOut, float fadeIn) transitionInfo);
