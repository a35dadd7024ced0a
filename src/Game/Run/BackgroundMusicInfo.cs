namespace Wickward.Game;

/// <summary>A piece of music, with the seconds in which the old one fades out and the new one in.</summary>
public readonly record struct BackgroundMusicInfo(string clip, (float fadeOut, float fadeIn) transitionInfo);
