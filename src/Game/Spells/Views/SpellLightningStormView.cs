namespace Wickward.Game;

/// <summary>A cloud gathers and strikes everybody below it.</summary>
public sealed class SpellLightningStormView : SpellStrikeView
{
    /// <summary>How far above and below the hero's feet it finds the ground.</summary>
    const float c_above = 2, c_below = 8;

    /// <summary>Cast from the air or over a step it still stands on the ground.</summary>
    protected override void Fire()
    {
        var place = m_place.Position;
        var ground = Physics.Ray(place + new Vector2(0, c_above), new(0, -1), c_above + c_below, GameLayer.HeroGround);
        if (ground.Hit && ground.Distance > 0) m_place.Position = ground.Point;
        base.Fire();
    }
}
