namespace Wickward.Game;

/// <summary>A cloud gathers and strikes everybody below it.</summary>
public sealed class SpellLightningStormView : SpellStrikeView
{
    /// <summary>Cast from the air or over a step it still stands on the ground.</summary>
    protected override void Fire()
    {
        m_place.Position = GroundBelow(m_place.Position, 2, 8);
        base.Fire();
    }
}
