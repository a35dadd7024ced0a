namespace Wickward.Game;

/// <summary>The light over the hero goes out, and for a moment nobody sees him.</summary>
public sealed class TalentObscuraView : TalentBaseView
{
    Template m_effect = null!;

    protected override void Fire()
    {
        Scene.Instantiate(m_effect, player.Object);
        StatusEffectBridge.ActivePlayerStatusEffect((int)values[0], values[1], 1);
        Finish();
    }
}
