namespace Wickward.Game;

/// <summary>One kind of relic. Its name, its sentence, its picture and what it does are found by its id.</summary>
public sealed class Relic
{
    public int id;
    public string relicID = "";
    public RelicRarity rarity;
    /// <summary>How strong it is, for those whose work has a strength.</summary>
    public float basePower = 1;
    /// <summary>Only a sponsor pays for it: never among the ordinary choices.</summary>
    public bool adsRelic;
    /// <summary>Several copies can be owned.</summary>
    public bool stackable;
    public bool neverRandomizeInPopup;
    /// <summary>Its sign stands beside the number of a hit in which it had a hand.</summary>
    public bool displayFloatingIcon;
    /// <summary>Relics and spells with which it does more than alone; told once for both.</summary>
    public string[] goesWith = [];
    /// <summary>Habits with which it could do nothing: nobody who has one finds it.</summary>
    public string[] uselessWith = [];
    public UnlockCondition unlockCondition = new();

    /// <summary>What it does while it is owned.</summary>
    public Template relicLayout => Template.Load(relicID);
    public string relicName => Texts.Get(relicID);
    public string description => Texts.Get(relicID + "-info");
    public SpriteFrame? icon => Pictures.Find("icon-" + relicID);
}
