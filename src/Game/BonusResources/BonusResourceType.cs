namespace Wickward.Game;

/// <summary>Who pays for an offer of petty cash; "IAP" is a pack like those of the shop: a gift.</summary>
public enum BonusResourceType { Free, Ads, Diamond, IAP }
