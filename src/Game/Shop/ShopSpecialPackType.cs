namespace Wickward.Game;

public enum ShopSpecialPackType { DoubleGold, TripleGold, RemoveAds }
