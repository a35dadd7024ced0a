namespace Wickward.Game;

/// <summary>Sends something after the hero, first of all anywhere.</summary>
public sealed class CommandBuffCursed : CommanderBuffShooter
{
    protected override Vector2 Direction => Aim.Clockwise(Vector2.UnitX, Chance.Range(0f, 360f));
}
