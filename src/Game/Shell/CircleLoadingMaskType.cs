namespace Wickward.Game;

public enum CircleLoadingMaskType { WhiteBackground, BlackBackground }
