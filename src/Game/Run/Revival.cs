using System.Collections;

namespace Wickward.Game;

/// <summary>The hero comes back where he fell: out of sight for a moment, then unhurt for another.</summary>
public static class Revival
{
    const float Invisible = 1.5f;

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
