namespace Wickward.Game;

/// <summary>The effect of a bought level: light at its picture, sparks that fly to the stat in the list, and a cheer of the hero.</summary>
public sealed class UpgradeMoment : Component
{
    const float FlashSeconds = 0.5f, Swell = 1.3f;

    /// <summary>Lights above the picture, above the number and behind the hero.</summary>
    UiImage m_flash = null!, m_glint = null!, m_halo = null!;
    ParticleRenderer m_sparks = null!;
    UiSkeleton m_hero = null!;

    protected override void OnEnable()
    {
        var classId = ClassBridge.GetCurrentClass();
        m_hero.SetMixSkin(ClassBridge.GetSkinSkeletonName(classId), WeaponBridge.GetWornSkeletonName(ClassBridge.GetClassWeaponId(classId)));
        m_hero.Play("idle", loop: true);
    }

    /// <param name="picture">Picture of the upgrade.</param>
    /// <param name="number">The stat that it has raised, if that is visible.</param>
    public void Show(SceneObject picture, SceneObject? number)
    {
        Tweens.Kill(picture, complete: true);
        picture.PunchScale(new(0.22f), 0.35f, 2).SetUnscaled();
        Flash(m_flash, picture);
        if (number == null) return;
        m_sparks.Object.Position = picture.Position;
        m_sparks.Object.Need<ParticleAttractor>().Target = number;
        m_sparks.Play();
        // Starts when the first spark arrives.
        Tweens.After(m_sparks.Life.X, () =>
        {
            if (number is { Alive: true, ActiveInTree: true }) Arrive(number);
        }).SetUnscaled().SetTarget(Object);
    }

    void Arrive(SceneObject number)
    {
        number.DoScaleUpDown(Swell, 0.12f, 1).SetUnscaled();
        Flash(m_glint, number);
        Flash(m_halo, m_halo.Object);
        if (m_hero.Puppet.Current()?.Clip != "idle") return;
        SoundManager.PlaySound($"hero-voice-{Chance.Range(1, 4)}");
        m_hero.Play("select");
        m_hero.Puppet.Queue("idle", loop: true);
    }

    static void Flash(UiImage light, SceneObject at)
    {
        Tweens.Kill(light);
        Tweens.Kill(light.Object);
        if (light.Object != at) light.Object.Need<UiRect>().CanvasPosition = at.Need<UiRect>().CanvasPosition;
        light.Color = light.Color.WithAlpha(1);
        light.Object.LocalScale = new(0.4f);
        light.Object.Scale(1, FlashSeconds).SetEase(Ease.OutQuart).SetUnscaled();
        light.Fade(0, FlashSeconds).SetUnscaled();
    }
}
