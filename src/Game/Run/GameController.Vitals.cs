namespace Wickward.Game;

/// <summary>The hero's health and mana: what changes them and who hears of it.</summary>
public static partial class GameController
{
    public static event Action<bool, bool, float>? updatePlayerImmunityEvent;
    public static event Action<DamageDealerInfo>? hitPlayerEvent;
    public static event Action? playerReviveEvent;
    public static event Action? killPlayerEvent;
    public static event Action<float>? updateHPEvent;
    public static event Action<float>? updateManaEvent;
    public static event Action<float>? updateSizeEvent;
    public static event Action<bool>? fullHpEvent;

    public static void InitCharacterStats() => Unbuilt.Note("vitals of the hero");
    public static void UpdateMaxHP() { }
    public static void UpdateMaxMana() { }
    public static void UpdateArmor() { }
    public static void UpdateSize() { }
    public static void UpdateHP(float value, bool ignoreTrait) { }
    public static void UpdateMana(float value) { }
    public static void UpdateLive(int value) { }
    public static void UpdateFullHpState(bool isFullHp) => Events.Raise(fullHpEvent, isFullHp);
    public static void UpdatePlayerImmunity(bool active, bool fromHit, float duration, bool isPlayerBlink) { }
    public static void HitPlayer(DamageDealerInfo damageDealer) => Unbuilt.Note("hits on the hero");
    public static void KillPlayer() { }
    public static void Revive(float hpRecoverRatio) { }
    public static void UpdateIsPlayerOnComplete(bool isComplete) => GameModel.m_isPlayerOnComplete = isComplete;
}
