namespace Wickward.Game;

/// <summary>Habits that the hero brings into a run, or picks up there: the door to all of them.</summary>
public static class TraitBridge
{
    public static bool HasTrait(string traitID) => TraitModel.currentTraits.ContainsKey(traitID);
    public static bool TraitActivated(string traitID) => TraitModel.currentTraits.GetValueOrDefault(traitID) == 1;
    public static IReadOnlyCollection<string> Current => TraitModel.currentTraits.Keys;
    public static Trait? GetTrait(string traitID) => TraitModel.config.GetTrait(traitID);

    /// <summary>Those that chance may bring.</summary>
    public static List<string> GetTrailPool() => TraitModel.config.traits.FindAll(static trait => !trait.disabled && trait.unlockCondition.Unlocked).ConvertAll(static trait => trait.traitID);

    public static bool EquipTrait(string traitID)
    {
        if (!TraitModel.EquipTrait(traitID)) return false;
        TraitController.equipTraitEvent.Raise(traitID);
        return true;
    }

    /// <summary>During a run; at home everything that comes with a trait is shown before.</summary>
    public static void PickUp(string traitID)
    {
        if (!EquipTrait(traitID)) return;
        // An heirloom is here at once, and stays as the trait does, also when the run is broken off on this floor.
        if (traitID == "trait-antique" && RelicBridge.GetPossibleRelicLoot().FindAll(static relic => !relic.adsRelic && relic.rarity != RelicRarity.Cursed) is { Count: > 0 } relics)
            RelicBridge.CollectForGood(Chance.Pick(relics).relicID);
    }

    public static void RemoveTrait(string traitID)
    {
        TraitModel.RemoveTrait(traitID);
        TraitController.removeTraitEvent.Raise(traitID);
    }

    public static void ActiveTrait(string traitID) => TraitModel.ActiveTrait(traitID);

    public static void ClearAllTrait()
    {
        foreach (var trait in Current.ToList()) RemoveTrait(trait);
    }

    public static void RegisterModifiers() => TraitModel.RegisterModifiers();

    /// <summary>What it adds to the gold: a share, and points.</summary>
    public static (float multiplicative, float additive) GetTraitGoldModifierValue(string traitId) => GetTrait(traitId)?.Modifier is { } modifier
        ? (modifier.GetMultiplicativeValue(BaseCharacterStatType.GoldGain), modifier.GetAdditiveValue(BaseCharacterStatType.GoldGain)) : (0, 0);

    public static ShowBoosterConfig? GetTraitBoosterConfig() => TraitModel.showBoosterConfig;
    public static UnlockCondition? GetTraitUnlockCondition() => TraitModel.traitUnlockCondition;
    public static void SetTraitBoosterConfig(ShowBoosterConfig config) => TraitModel.SetTraitBoosterConfig(config);
    public static int GetShowBoosterTimes() => TraitModel.showBoosterTimes;
    public static void IncreaseShowBoosterTimes() => TraitModel.IncreaseShowBoosterTimes();

    /// <summary>The rules of an offer, counted from 0; the last ones serve all later offers.</summary>
    public static TraitConfig.RandomRarity? GetTraitRandomRarity(int index) =>
        index < 0 || TraitModel.config.randomRules.Count == 0 ? null : TraitModel.config.randomRules[Math.Min(index, TraitModel.config.randomRules.Count - 1)];
}
