namespace Wickward.Game;

/// <summary>Ways to pay for an offer of petty cash. "IAP" is a pack like those of the shop: a gift.</summary>
public enum BonusResourceType { Free, Ads, Diamond, IAP }
