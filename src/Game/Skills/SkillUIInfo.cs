namespace Wickward.Game;

/// <summary>How a spell or talent is offered.</summary>
public readonly record struct SkillUIInfo(string generalName, string generalDescription, SpriteFrame? icon)
{
    public static SkillUIInfo Of(string kind, int id, SpriteFrame? icon) => new(Texts.Get($"{kind}-{id}"), Texts.Get($"{kind}-{id}-info"), icon);
}
