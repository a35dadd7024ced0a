namespace Wickward.Game;

/// <summary>Special packs. Their names are keys of the store.</summary>
public enum ShopSpecialPackType { DoubleGold, TripleGold, RemoveAds }
