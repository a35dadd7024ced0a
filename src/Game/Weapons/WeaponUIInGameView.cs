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

    static void OnPressed(GameAction action)
    {
        if (action == GameAction.Attack) WeaponController.FightAction();
    }

    static void OnReleased(GameAction action)
    {
        if (action == GameAction.Attack) WeaponController.CanceledFightButton();
    }
}
