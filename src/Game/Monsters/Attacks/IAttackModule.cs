namespace Wickward.Game;

/// <summary>One attack of a monster. The monster chooses and starts it; the module does the rest and says when it is over.</summary>
public interface IAttackModule
{
    /// <summary>Lower ranks do not know it.</summary>
    int FromTier { get; }
    void Init(int damage, STObjectInteractive attacker);
    /// <summary>Shares that a commander adds: to force and to pace.</summary>
    void ApplyCommanderBuff(float movementSpeedBonus, float attackRateBonus);
    /// <summary>The first attack waits once more.</summary>
    void ResetFirstAttack();
    /// <summary>False when it cannot start now.</summary>
    bool ExecuteAttack(Vector2 direction, SceneObject? target, SceneObject parent);
    /// <summary>Breaks it off; the wait for the next one begins.</summary>
    void StopAttack();
    /// <summary>Never again: its owner is dead.</summary>
    void EndBehavior();
    bool InCooldown { get; }
    Action? LoopEndCallback { set; }
    /// <summary>However it ended: the owner is free again.</summary>
    Action? CompleteCallback { set; }
    Action? StartUpCompleteCallback { set; }
    Action? AttackCallback { set; }
    Action? AttackEventCallback { set; }
}
