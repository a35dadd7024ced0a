namespace Wickward.Game;

/// <summary>All sponsors' cards, and how long one has to be watched.</summary>
public sealed class SponsorConfigObject : ConfigObject
{
    public float seconds = 5;
    public List<SponsorCard> cards = [];
}
