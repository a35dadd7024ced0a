namespace Wickward.Game;

/// <summary>How a spell or talent is offered.</summary>
public readonly record struct SkillUIInfo(string generalName, string generalDescription, SpriteFrame? icon)
{
    /// <summary>Frame round its picture where that tells something, as it does of a weapon's rarity.</summary>
    public SpriteFrame? Frame { get; init; }

    public static SkillUIInfo Of(string kind, int id, SpriteFrame? icon) => new(Texts.Get($"{kind}-{id}"), Texts.Get($"{kind}-{id}-info"), icon);
}
