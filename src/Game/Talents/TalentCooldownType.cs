namespace Wickward.Game;

/// <summary>What brings a talent back: seconds, blows dealt, or blows taken.</summary>
public enum TalentCooldownType { Time, Hit, GetHit }
