namespace Wickward.Game;

/// <summary>Defaults of the hero's stats, and the catalogue of changes that a run can bring.</summary>
public sealed class CharacterStatsConfig : ConfigObject
{
    public sealed class BaseStatConfig
    {
        public BaseCharacterStatType statType;
        /// <summary>Whether the value is written in percent.</summary>
        public bool isPercentage;
        public float baseValue;
    }

    public sealed class StatIcon
    {
        public BaseCharacterStatType baseStat = BaseCharacterStatType.None;
        public OutputCharacterStatType outputStat = OutputCharacterStatType.None;
        public SpriteFrame icon = null!;
        /// <summary>Key of the text that names the stat, where it is called by name.</summary>
        public string name = "";
    }

    public List<BaseStatConfig> baseStats = [];
    public List<StatIcon> icons = [];
    int m_baseCritDamage = 120;
    float m_armorDamageReductionScaling = 0.03f;
    public List<GenericModifierTypeBase> genericModifierTypeBases = [];

    public float BaseCritDamage => m_baseCritDamage / 100f;
    public float DamageReductionScaling => Math.Max(m_armorDamageReductionScaling, 0.0001f);

    public SpriteFrame? GetBaseStatIcon(BaseCharacterStatType stat) => icons.Find(i => i.baseStat == stat)?.icon;
    public string GetBaseStatName(BaseCharacterStatType stat) => icons.Find(i => i.baseStat == stat)?.name ?? "";
    public SpriteFrame? GetOutputStatIcon(OutputCharacterStatType stat) => icons.Find(i => i.outputStat == stat)?.icon;
    public GenericModifierTypeBase? GetGenericModifier(int genericId) => genericModifierTypeBases.FindLast(entry => entry.id == genericId);

    /// <summary>Whether players read the stat in percent, as a chance or a factor.</summary>
    public bool IsShare(BaseCharacterStatType stat) => baseStats.Exists(entry => entry.statType == stat && entry.isPercentage);

    public float GetDefault(BaseCharacterStatType stat)
    {
        foreach (var entry in baseStats)
            if (entry.statType == stat) return entry.isPercentage ? entry.baseValue / 100 : entry.baseValue;
        return 0;
    }
}
