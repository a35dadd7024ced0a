namespace Wickward.Game;

/// <summary>Which weapon lies on a stand.</summary>
public static class WeaponSwitchLogic
{
    /// <summary>All kinds of weapon but the one in hand.</summary>
    public static List<int> GetAvailableWeaponPool()
    {
        var pool = new List<int>(WeaponBridge.GetWeaponPool());
        pool.Remove(WeaponBridge.GetCurrentWeaponId());
        return pool;
    }

    /// <summary>A random kind but the one in hand; -1 when there is no other.</summary>
    public static int GetRandomWeaponId() => GetAvailableWeaponPool() is { Count: > 0 } pool ? Chance.Pick(pool) : -1;
}
