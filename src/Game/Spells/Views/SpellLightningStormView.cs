namespace Wickward.Game;

/// <summary>A spell that gathers a cloud, which strikes everybody below it.</summary>
public sealed class SpellLightningStormView : SpellStrikeView
{
    /// <summary>Puts the storm on the ground, also when cast from the air or over a step.</summary>
    protected override void Fire()
    {
        m_place.Position = GroundBelow(m_place.Position, 2, 8);
        base.Fire();
    }
}
