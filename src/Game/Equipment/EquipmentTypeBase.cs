namespace Wickward.Game;

/// <summary>A kind of weapon that can be worn: its damage by level and rarity, and what it can do.</summary>
public sealed class EquipmentTypeBase
{
    public int id;
    public EquipmentGrade grade;
    public int weaponType, weaponSubType;
    /// <summary>Damage in a slot of level 1, growth per level, and the factor for each step of rarity.</summary>
    public int baseStat = 20;
    public float growthRate = 1.2f, rarityCoefficient = 1.22f;
    /// <summary>Strokes per second, before any stats.</summary>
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

    /// <summary>Text of a perk with the sum of all that was gained up to its rarity. Its key is made of the first gain's name: perk-dash-flame.</summary>
    public string Describe(RarityPerk perk)
    {
        var key = perk.Gains.First().Key;
        var (share, added) = (0f, 0f);
        foreach (var earlier in rarityPerks)
            if (earlier.rarity <= perk.rarity)
                foreach (var gain in earlier.Gains)
                    if (gain.Key == key) (share, added) = (share + gain.Multiply, added + gain.Add);
        // Shares and chances are shown in percent, reductions without their sign.
        var value = share != 0 ? MathF.Abs(share) * 100 : added < 1 ? added * 100 : added;
        var name = string.Concat(key.Select(static letter => char.IsUpper(letter) ? $"-{char.ToLowerInvariant(letter)}" : $"{letter}"));
        return Texts.Get($"perk{name}", value.ToString("0.##", ModuleStringUtils.Numbers));
    }
}
