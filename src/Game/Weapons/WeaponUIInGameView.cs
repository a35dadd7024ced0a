namespace Wickward.Game;

/// <summary>The attack button and its key. While it is hidden nobody strikes.</summary>
public sealed class WeaponUIInGameView : Component
{
    protected override void OnEnable()
    {
        Input.Pressed += OnPressed;
        Input.Released += OnReleased;
    }

    protected override void OnDisable()
    {
        Input.Pressed -= OnPressed;
        Input.Released -= OnReleased;
    }

    void OnPressed(GameAction action)
    {
        if (action == GameAction.Attack) WeaponController.FightAction();
    }

    void OnReleased(GameAction action)
    {
        if (action == GameAction.Attack) WeaponController.CanceledFightButton();
    }
}
