namespace Wickward.Game;

/// <summary>The flat iron in old rooms. It falls like other stamps, but also hurts while it rests.</summary>
public sealed class STObjectMace : ObjectMace
{
    /// <summary>Shakes the camera even when it falls out of sight.</summary>
    bool m_alwaysShake;

    public override void ToggleDamageDealers(bool active) => base.ToggleDamageDealers(true);

    protected override void Shake()
    {
        if (m_alwaysShake) GameController.ShakeCamera();
        else base.Shake();
    }
}
