namespace Wickward.Game;

/// <summary>Layers of the physics world, in the order of content/Framework/LayersConfigObject.json.</summary>
public static class GameLayer
{
    public const int Default = 0, Player = 1, Ground = 2, Wall = 3, OneWay = 4, Mover = 5, Barrier = 6, Box = 7, Monster = 8, MonsterHit = 9,
        Sense = 10, EnemyHit = 11, EnemyShot = 12, HeroShot = 13, Strikable = 14, Pickup = 15, PickupArea = 16, Magnet = 17, HeroZone = 18,
        BodyZone = 19, Roller = 20, Boss = 21, CameraBorder = 22;

    /// <summary>Layers that the hero stands on.</summary>
    public const int HeroGround = 1 << Ground | 1 << OneWay | 1 << Mover | 1 << Box | 1 << Roller;
    /// <summary>Layers that the hero climbs.</summary>
    public const int HeroWall = 1 << Ground | 1 << Wall | 1 << Mover;
    public const int MonsterGround = 1 << Ground | 1 << OneWay | 1 << Mover | 1 << Box;
    public const int MonsterWall = 1 << Ground | 1 << Wall | 1 << Mover | 1 << Barrier | 1 << Box;
    /// <summary>Layers whose weight a platform feels.</summary>
    public const int Weights = 1 << Player | 1 << Box | 1 << Monster;
    /// <summary>Layers that ride along on what they stand on.</summary>
    public const int Riders = Weights | 1 << Pickup | 1 << Strikable;
    /// <summary>Layers that block sight and blows.</summary>
    public const int Opaque = 1 << Ground | 1 << Wall | 1 << Barrier;
    /// <summary>Layers that stop a shot.</summary>
    public const int Solid = 1 << Ground | 1 << Wall | 1 << Mover | 1 << Barrier | 1 << Box;
}
