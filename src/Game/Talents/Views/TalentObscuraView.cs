namespace Wickward.Game;

/// <summary>A talent that cloaks the hero for a moment: the light over him goes out.</summary>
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
