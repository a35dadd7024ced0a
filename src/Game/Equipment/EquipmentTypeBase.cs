namespace Wickward.Game;

/// <summary>A piece that can be worn: what it adds to the hero's blows at each level and rarity, and what it can do.</summary>
public sealed class EquipmentTypeBase
{
    public int id;
    public EquipmentGrade grade;
    public int weaponType, weaponSubType;
    /// <summary>Damage on a slot of level 1, more for each level, and how much a rarity multiplies it.</summary>
    public int baseStat = 20;
    public float growthRate = 1.2f, rarityCoefficient = 1.22f;
    /// <summary>Strokes a second, before anything makes the hand quicker.</summary>
    public float baseAttackSpeed = 1;
    public List<RarityPerk> rarityPerks = [];

    public string name => Texts.Get($"item-{id}");

    public OutputStatModifier GetAttackModifier(int level, int rarity)
    {
        var step = ItemBridge.GetRarityInfo(rarity)?.equipmentRarityCoefficientValue ?? 0;
        return new() { outputCharacterStatType = OutputCharacterStatType.WeaponDamage, additiveValue = MathF.Pow(rarityCoefficient, step) * (growthRate * (level - 1) + baseStat) };
    }

    public List<EquipmentPropertyConfig> GetPropertyConfigs(int rarity)
    {
        var all = new List<EquipmentPropertyConfig>();
        foreach (var perk in rarityPerks) if (perk.rarity <= rarity) all.AddRange(perk.equipmentProperties);
        return all;
    }

    /// <summary>What a perk does, with all that earlier ones have given of the same. The text is named like its first key: perk-dash-flame.</summary>
    public string Describe(RarityPerk perk)
    {
        if (perk.equipmentProperties.Count == 0) return "";
        var key = perk.equipmentProperties[0].m_propertyKey;
        var (share, added) = (0f, 0f);
        foreach (var property in GetPropertyConfigs(perk.rarity))
            if (property.m_propertyKey == key) (share, added) = (share + property.m_multiplicativeValue, added + property.m_additiveValue);
        // Chances are shares, too.
        var value = share > 0 ? share * 100 : added < 1 ? added * 100 : added;
        var name = string.Concat(key.Select(static letter => char.IsUpper(letter) ? $"-{char.ToLowerInvariant(letter)}" : $"{letter}"));
        return Texts.Get($"perk{name}", value.ToString("0.##", ModuleStringUtils.Numbers));
    }
}
