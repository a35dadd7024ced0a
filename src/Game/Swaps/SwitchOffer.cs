namespace Wickward.Game;

/// <summary>One side of the question whether to swap: what it is, and what it is worth.</summary>
public sealed class SwitchOffer(SpriteFrame? icon, string name, string description, SpriteFrame? classIcon = null)
{
    public SpriteFrame? Icon { get; } = icon;
    public string Name { get; } = name;
    public string Description { get; } = description;
    /// <summary>Whose thing it is, where that matters.</summary>
    public SpriteFrame? ClassIcon { get; } = classIcon;
    public List<SwitchMeasure> Measures { get; init; } = [];
}
