namespace Wickward.Game;

/// <summary>Chains from which worlds are drawn: each is a row of kinds of floors, one for each floor.</summary>
public sealed class MapChainConfigObject : ConfigObject
{
    /// <summary>Chance of a kind of floor, and how it changes from floor to floor.</summary>
    public sealed class Rate
    {
        /// <summary>Kind of floor.</summary>
        public int id;
        /// <summary>Order among several kinds that are certain, lowest first.</summary>
        public int priority;
        /// <summary>Number of floors that must have been drawn before.</summary>
        public float levelUnlock;
        /// <summary>Percentages: the chance at first, what each floor without this kind adds, and the chance right after one.</summary>
        public float baseChance, progress, dropRate;
    }

    public sealed class Chain
    {
        public int id;
        /// <summary>True for the chain that decides where the boss stands, and so the length of the world.</summary>
        public bool isBoss;
        public List<Rate> rates = [];
    }

    public List<Chain> chains = [];

    public Chain? GetChain(int chainId) => chains.Find(chain => chain.id == chainId);
}
