namespace Wickward.Game;

/// <summary>Chains: rows of kinds of floors, drawn one after the other, from which the choices of a world are made.</summary>
public sealed class MapChainConfigObject : ConfigObject
{
    /// <summary>How likely a kind is, and how that changes with each floor.</summary>
    public sealed class Rate
    {
        /// <summary>The kind of floor.</summary>
        public int id;
        /// <summary>Of several that are certain the lowest comes first.</summary>
        public int priority;
        /// <summary>So many floors must have been drawn before.</summary>
        public float levelUnlock;
        /// <summary>In percent: at first, what each floor without it adds, and right after it.</summary>
        public float baseChance, progress, dropRate;
    }

    public sealed class Chain
    {
        public int id;
        /// <summary>This chain tells where the boss stands, and so how long the world is.</summary>
        public bool isBoss;
        public List<Rate> rates = [];
    }

    public List<Chain> chains = [];

    public Chain? GetChain(int chainId) => chains.Find(chain => chain.id == chainId);
}
