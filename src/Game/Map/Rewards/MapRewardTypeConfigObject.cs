namespace Wickward.Game;

/// <summary>The rewards of floors: what bursts out of the lights, and which light each comes from.</summary>
public sealed class MapRewardTypeConfigObject : ConfigObject
{
    /// <summary>The light that pays in coins.</summary>
    public const int GoldPool = 0;

    public sealed class Pool
    {
        public int id;
        public Template lightLayout = null!;
    }

    public sealed class Species
    {
        public float dropRate = 1;
        public Template rewardObject = null!;
    }

    public sealed class Kind
    {
        public int id, poolType;
        public List<Species> setRateInfos = [];
    }

    public List<Pool> poolTypeBases = [];
    public List<Kind> rewardTypeBases = [];
}
