namespace Wickward.Game;

/// <summary>Name, text and picture of a thing that can be chosen.</summary>
public readonly record struct SelectCharacterHomeUIInfo(string name, string description, SpriteFrame? icon);
