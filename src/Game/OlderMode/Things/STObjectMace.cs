namespace Wickward.Game;

/// <summary>The flat iron of the older rooms falls like every stamp, but its sole is hot: it burns whoever touches it, also while it rests.</summary>
public sealed class STObjectMace : ObjectMace
{
    /// <summary>So heavy that the whole room feels it, also where nobody sees it fall.</summary>
    bool m_alwaysShake;

    public override void ToggleDamageDealers(bool active) => base.ToggleDamageDealers(true);

    protected override void Shake()
    {
        if (m_alwaysShake) GameController.ShakeCamera();
        else base.Shake();
    }
}
