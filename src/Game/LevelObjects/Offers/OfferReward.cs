namespace Wickward.Game;

/// <summary>What a winged offer holds.</summary>
public enum OfferReward { Heart, Coin, Magnet, Giant, Teleport }
