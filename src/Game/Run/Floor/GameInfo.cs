namespace Wickward.Game;

/// <summary>State of the current floor: keys in hand, the last save point, and more from the older mode.</summary>
public sealed class GameInfo(int treasureKey, int level, int world, PlayMode playMode)
{
    public int level = level;
    public PlayMode playMode = playMode;
    public int world = world;
    public int health = 3;
    public int levelCoin;
    public List<string> keys = [];
    public Vector2? savePoint;
    public int treasureKeys = treasureKey;
    public double startImmortalTime;
    public string? levelPath;

    public bool immortal => startImmortalTime > 0 && Time.Now - startImmortalTime < 0.5;
    public bool HasKey(string key) => keys.Contains(key);
    public void AddKey(string key) => keys.Add(key);
    public void RemoveKey(string key) => keys.Remove(key);
}
