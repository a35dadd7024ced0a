namespace Wickward.Game;

/// <summary>Which weapon lies on a stand.</summary>
public static class WeaponSwitchLogic
{
    /// <summary>All but the one in hand.</summary>
    public static List<int> GetAvailableWeaponPool()
    {
        var pool = new List<int>(WeaponBridge.GetWeaponPool());
        pool.Remove(WeaponBridge.GetCurrentWeaponId());
        return pool;
    }

    /// <summary>-1 when there is no other.</summary>
    public static int GetRandomWeaponId() => GetAvailableWeaponPool() is { Count: > 0 } pool ? Chance.Pick(pool) : -1;
}
