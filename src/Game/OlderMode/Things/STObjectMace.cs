namespace Wickward.Game;

/// <summary>The flat iron of the older rooms falls like every stamp, but its sole is hot: it burns whoever touches it, also while it rests.</summary>
public sealed class STObjectMace : ObjectMace
{
    public override void ToggleDamageDealers(bool active) => base.ToggleDamageDealers(true);
}
