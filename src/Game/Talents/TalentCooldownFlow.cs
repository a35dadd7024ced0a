namespace Wickward.Game;

/// <summary>When the cooldown begins: with the use; when the player or time ends the talent; only when the talent is over by itself.</summary>
public enum TalentCooldownFlow { ActiveCooldown, ActiveCancelingCooldown, ActiveWaitingCooldown }
