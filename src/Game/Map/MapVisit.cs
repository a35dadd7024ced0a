namespace Wickward.Game;

/// <summary>
/// A floor that is opened directly. Its name tells the world, and its number how far in it lies, so that it is as hard as in a run. Nothing
/// of this is saved.
/// </summary>
static class MapVisit
{
    public static string Floor { get; private set; } = "";

    public static void Open(string floor)
    {
        Floor = floor;
        // level-w{world}-{kind}-{number}
        var words = floor.Split('-');
        var number = words.Length > 3 && int.TryParse(words[3], out var n) ? n : 0;
        var type = MapModel.config.mapLevelTypeBases.FindLast(kind => words.Length > 2 && kind.name == words[2])?.id ?? LevelType.Combat;
        var chapter = words.Length > 1 && words[1].Length == 2 && char.IsAsciiDigit(words[1][1]) ? Math.Max(words[1][1] - '1', 0) : 0;
        var world = Math.Min(chapter * 2 + (type is LevelType.Boss or LevelType.BonusBoss ? number & 1 : 0), Math.Max(MapModel.config.GetMaxWorldStageIndex(), 0));
        var floors = Math.Max(MapBridge.GetWorldLevelUnlockBoss(world), 2);
        var at = type switch { LevelType.Boss => floors - 1, LevelType.BonusBoss => floors - 2, _ => Math.Min(number, floors - 1) };
        MapRunnerModel.Visit(world, type);
        MapWorldModel.Visit(at, floors);
        MapEnemyStatsLogic.CalculateEnemyLevel();
    }

    public static void Close() => Floor = "";
}
