namespace Wickward.Game;

/// <summary>A class in the hall of mastery: rank, progress and what it teaches. Classes that are not unlocked stand in the dark.</summary>
public sealed class ClassMasteryHomePanelClassItem : Component
{
    const float Seconds = 0.7f, Dimmest = 0.1f, Brightest = 0.8f;
    /// <summary>Number of ranks that share a picture.</summary>
    const int Step = 3;

    UiSkeleton m_figure = null!;
    UiImage m_light = null!, m_sign = null!, m_rankIcon = null!, m_progressFill = null!;
    UiText m_nameText = null!, m_levelText = null!, m_progressText = null!, m_unlockText = null!;
    SceneObject m_known = null!, m_unknown = null!;
    SceneObject[] m_stats = [];

    public void Init(int classId)
    {
        var weapon = ClassBridge.GetClassWeaponId(classId);
        m_figure.SetMixSkin(ClassBridge.GetSkinSkeletonName(classId), WeaponBridge.GetWornSkeletonName(weapon));
        m_figure.Play("idle", loop: true);
        var known = SelectCharacterBridge.IsClassMine(classId);
        m_known.SetActive(known);
        m_unknown.SetActive(!known);
        m_figure.Color = known ? Color.White : Palette.Get("ink").WithAlpha(0.75f);
        m_light.Color = m_light.Color.WithAlpha(Dimmest);
        if (known) ShowProgress(classId);
        else m_unlockText.Text = Texts.Get("mastery-unknown", Texts.Get($"home-stage-{SelectCharacterBridge.GetUnlockWorld(classId) - 1}"));
    }

    void ShowProgress(int classId)
    {
        var (name, _, icon) = ClassBridge.GetClassUIInfo(classId);
        var (rank, most) = (ClassBridge.GetRank(classId), ClassBridge.GetClassMasteryMaxLevel());
        (m_nameText.Text, m_sign.Sprite) = (name, icon);
        m_levelText.Text = $"{rank}";
        m_rankIcon.Sprite = Pictures.Get($"mastery-{(rank + Step - 1) / Step}");
        m_light.Color = m_light.Color.WithAlpha(Dimmest + (Brightest - Dimmest) * rank / most);
        (m_progressText.Text, var share) = ClassBridge.TellProgress(ClassBridge.GetTotalMasteryExp(classId));
        m_progressFill.Sprite = Pictures.Get(rank < most ? "kit/bar_progress" : "kit/bar_gold");
        m_progressFill.Fill = 0;
        m_progressFill.Fill(share, Seconds).SetUnscaled();
        var stats = ClassBridge.GetMasteryInfo(classId)?.baseStatPerLevelModifiers ?? [];
        for (var i = 0; i < m_stats.Length; i++)
        {
            m_stats[i].SetActive(i < stats.Count);
            if (i >= stats.Count) continue;
            var text = m_stats[i].Find("label")!.Need<UiText>();
            text.Text = $"+{stats[i].Tell(rank)} {CharacterStatsBridge.GetBaseStatName(stats[i].baseCharacterStatType)}";
            if (rank < most) text.Text += $" <color=common>→ {stats[i].Tell(rank + 1)}</color>";
            text.Color = Palette.Get(rank > 0 ? "uncommon" : "common");
        }
    }

    protected override void OnDisable() => Tweens.Kill(m_progressFill);

    /// <summary>Greets the player when the figure is tapped.</summary>
    public void GreetOnClick()
    {
        if (!m_known.ActiveSelf || m_figure.Puppet.Current()?.Clip != "idle") return;
        SoundManager.PlaySound($"hero-voice-{Chance.Range(1, 4)}");
        m_figure.Play("select");
        m_figure.Puppet.Queue("idle", loop: true);
    }
}
