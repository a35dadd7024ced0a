namespace Wickward.Game;

public static class MessageConstant
{
    public const string MESSAGE_NO_ADS = "No rewarded ads available";
    public const string MESSAGE_FEATURE_LOCKED = "Clear world {world} stage {stage} to unlock";
}
