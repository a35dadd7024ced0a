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

    /// <summary>What a perk does, with all that earlier ones have given of the same. The text is named like the first: perk-dash-flame.</summary>
    public string Describe(RarityPerk perk)
    {
        var key = perk.Gains.First().Key;
        var (share, added) = (0f, 0f);
        foreach (var earlier in rarityPerks)
            if (earlier.rarity <= perk.rarity)
                foreach (var gain in earlier.Gains)
                    if (gain.Key == key) (share, added) = (share + gain.Multiply, added + gain.Add);
        // Chances are shares, too; what gets less is told by how much.
        var value = share != 0 ? MathF.Abs(share) * 100 : added < 1 ? added * 100 : added;
        var name = string.Concat(key.Select(static letter => char.IsUpper(letter) ? $"-{char.ToLowerInvariant(letter)}" : $"{letter}"));
        return Texts.Get($"perk{name}", value.ToString("0.##", ModuleStringUtils.Numbers));
    }
}
