namespace Wickward.Game;

/// <summary>A hedge of red thorns: it hurts whoever comes in. While that hit protects the hero he can get through, then it pushes him out.</summary>
public sealed class STObjectFlax : ObjectTrapBase
{
    ObjectFlax m_flax = null!;

    protected override void Awake()
    {
        base.Awake();
        GameController.updatePlayerImmunityEvent += OnPlayerImmunity;
    }

    void OnPlayerImmunity(bool active, bool fromHit, float duration) => m_flax.Push(GameLayer.Player, !active);
}
