namespace Wickward.Game;

/// <summary>Tags of scene objects that code compares.</summary>
public static class GameTag
{
    public const string PLAYER = "Player";
    public const string MONSTER = "monster";
    public const string DEAD_MONSTER = "dead-monster";
    public const string COIN = "coin";
    public const string STAR = "star";
    public const string GROUND = "ground";
    public const string OBJECT_BOX = "object-box";
    public const string WALL = "wall";
    public const string MONSTER_MOVE_GROUND = "monster-move-ground";
    public const string MAGNET = "magnet";
    public const string CLOUD = "cloud";
    public const string ELEVATOR = "elevator";
    public const string WEAPON = "weapon";
    public const string ONE_WAY = "one-way";
    public const string FLAX = "flax";
    public const string SWITCH = "switch";
    public const string ENEMY_PROJECTILE = "enemy-projectile";
}
