namespace Wickward.Game;

/// <summary>Passing states of the hero (primed, unseen, guarded) and of monsters (scorched, frozen, ...).</summary>
public static partial class StatusEffectBridge
{
    public static void ActivePlayerStatusEffect(int statusId, float duration, int stack) => Unbuilt.Note("statuses of the hero");
    public static bool IsPlayerHasThisStatus(int playerStatusId) => false;
    public static void RemovePlayerStatusByInteractType(int interactId) { }
    public static void ClearPlayerStatusEffect() { }
    public static void ApplyPersistentStatusEffect() { }
    public static void SavePersistentStatusEffect() { }
    public static void ClearPersistentStatusEffect() { }
}
