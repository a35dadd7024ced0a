namespace Wickward.Game;

/// <summary>What follows an answer: one text, or one of several by weight. An answer may have a price, and can be given only by those who have it.</summary>
public sealed class MapEventRoomNextOptionInfo
{
    /// <summary>The price is a relic, the one that was found last.</summary>
    public const int Relic = -2;

    public int[] optionNextLocal = [];
    /// <summary>None: all are equally likely.</summary>
    public float[] randomWeights = [];
    public int priceResource = -1;
    public int price;

    public int GetNextTextLocalId()
    {
        if (optionNextLocal.Length == 0) return MapEventRoomModel.END;
        if (optionNextLocal.Length == 1) return optionNextLocal[0];
        return randomWeights.Length == 0 ? Chance.Pick(optionNextLocal) : optionNextLocal[Math.Max(Chance.Weighted(randomWeights), 0)];
    }

    /// <summary>Curses cannot be handed on.</summary>
    static RelicData? RelicToGive
    {
        get
        {
            for (var i = RelicBridge.Owned.Count - 1; i >= 0; i--)
                if (RelicBridge.GetRelic(RelicBridge.Owned[i].relicID) is { rarity: not RelicRarity.Cursed }) return RelicBridge.Owned[i];
            return null;
        }
    }

    /// <summary>The name of the relic that would go; for a text that asks for one.</summary>
    public string PriceName => priceResource == Relic && RelicToGive is { } relic ? RelicBridge.GetRelic(relic.relicID)!.relicName : Texts.Get("event-no-relic");

    public bool HasPrice => priceResource != -1;

    public bool CanPay => priceResource switch
    {
        -1 => true,
        Relic => RelicToGive != null,
        _ => Earned(priceResource) + ModuleBridge.GetLevelResource(priceResource) >= price,
    };

    /// <summary>Only gold of this run counts: what lies at home stays there.</summary>
    static int Earned(int resource) => resource == ModuleBridge.ID_GOLD ? PanelCompleteModel.GetSumGoldResourceLevel() : ModuleBridge.GetResource(resource);

    /// <summary>Out of the purse of this floor: who breaks off before its end has neither paid nor received anything. Tells which relic was given, if it was one.</summary>
    public Relic? Pay()
    {
        if (priceResource >= 0) ModuleBridge.UpdateLevelResource(priceResource, -price);
        if (priceResource != Relic || RelicToGive is not { } relic) return null;
        RelicBridge.DismissRelic(relic);
        return RelicBridge.GetRelic(relic.relicID);
    }
}
