namespace Wickward.Game;

/// <summary>All sponsors, and how long a card has to be looked at.</summary>
public sealed class SponsorConfigObject : ConfigObject
{
    public float seconds = 5;
    public List<SponsorCard> cards = [];
}
