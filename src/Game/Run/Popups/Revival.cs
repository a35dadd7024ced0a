using System.Collections;

namespace Wickward.Game;

/// <summary>The hero comes back where he fell: out of sight for a moment, then unhurt for another.</summary>
public static class Revival
{
    const float Invisible = 1.5f;

    /// <summary>Promised on this floor. Whoever breaks off before its end has neither paid nor been brought back.</summary>
    static int s_price;

    public static void Buy(int gold)
    {
        GameModel.reviveByCoin = false;
        s_price = gold;
    }

    /// <summary>The floor is over.</summary>
    public static void Pay()
    {
        if (s_price > 0) ResourceBridge.UsingResource(ResourceBridge.ID_GOLD, Math.Min(s_price, ResourceBridge.GetResource(ResourceBridge.ID_GOLD)));
        s_price = 0;
    }

    public static void Forget() => s_price = 0;

    /// <summary>He lives as soon as this has begun. The share of his health that he has again.</summary>
    public static IEnumerator Bring(float health)
    {
        GameController.SetPlayerVisibility(false);
        GameController.SetPlayerPassiveState(true);
        GameController.Revive(health);
        GameController.ActiveInput(false);
        yield return Wait.RealSeconds(Invisible);
        GameController.SetPlayerVisibility(true);
        GameController.SetPlayerPassiveState(false);
        GameController.UpdatePlayerImmunity(true, false, GameModel.immortalDuration, true);
        GameController.ActiveInput(true);
    }
}
