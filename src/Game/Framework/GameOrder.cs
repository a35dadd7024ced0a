namespace Wickward.Game;

/// <summary>Drawing orders of the world; higher ones lie in front.</summary>
public static class GameOrder
{
    public const int BackWall = 0, Doors = 50, Traps = 100, Tiles = 200, TileTrim = 210, Monsters = 300,
        EnemyShots = 400, GhostTrail = 499, Hero = 500, HeroWeapon = 501, HeroShots = 550, Pickups = 600, Effects = 710,
        Foreground = 750, Bars = 800, Bubbles = 900, FloatingTexts = 32767;
}
