namespace Wickward.Game;

/// <summary>
/// Walk-throughs that explain a thing when the player meets it first. Panels ask for them by name whenever they like: here it is
/// known which are due.
/// </summary>
public static class UnlockTutorialBridge
{
    public static void Init(UnlockIngameConfigObject config)
    {
        UnlockTutorialModel.Init(config);
        SceneNames.AddPopup(PopupType.ResearchUnlock, static () => new UnlockTutorialMaskData(UnlockTutorialModel.Config.infos.Find(static info => info.image != null)!.featureName, Scene.Root));
    }

    /// <summary>The place of the game that it belongs to has been reached.</summary>
    public static bool IsFeatureUnlocked(string featureName) =>
        UnlockTutorialModel.GetInfo(featureName) is not { } info || MapProgress.In(info.ngplusIndex).highestWorldIndex >= info.worldIndex;

    public static bool IsMaskDataShown(string featureName) => UnlockTutorialModel.IsShown(featureName);
    public static void SetMaskDataShown(string featureName) => UnlockTutorialModel.SetShown(featureName);
    public static bool IsShowing() => TutorialSpotlight.IsShowing;

    /// <summary>For whoever leads the player by a script of his own, as often as he asks.</summary>
    public static void PointAt(TutorialStep step) => TutorialSpotlight.Show(step);

    /// <summary>There is such a walk-through, its time has come, and nobody has seen it yet.</summary>
    public static bool IsDue(string featureName) => UnlockTutorialModel.GetInfo(featureName) != null && !IsMaskDataShown(featureName) && IsFeatureUnlocked(featureName);

    public static void ShowMask(UnlockTutorialMaskData data)
    {
        if (!IsDue(data.name)) data.forceCompleteCallback?.Invoke();
        else if (UnlockTutorialModel.GetInfo(data.name)!.image == null) ShowSteps(data);
        else MainController.OpenPopup(new PopupData(PopupType.ResearchUnlock, false, false, data));
    }

    /// <summary>For tests and for whoever looks at a place of the game: no popup stops him.</summary>
    public static void SkipPictures()
    {
        foreach (var info in UnlockTutorialModel.Config.infos) if (info.image != null) SetMaskDataShown(info.featureName);
    }

    public static void ShowSteps(UnlockTutorialMaskData data) => ShowStep(data, UnlockTutorialModel.GetInfo(data.name)!, 0);

    static void ShowStep(UnlockTutorialMaskData data, UnlockIngameInfo info, int index)
    {
        var lines = info.Lines;
        if (index >= lines.Length) return;
        TutorialSpotlight.Show(new()
        {
            target = data.target,
            handAt = data.handAt,
            points = UnlockIngameInfo.Flag(info.hasTut, index),
            isUsed = !data.isLookedAt && data.target.GetInChildren<UiControl>(inactive: true) != null,
            isForced = UnlockIngameInfo.Flag(info.forceTap, index),
            size = data.sizeMultiplier == default ? Vector2.One : data.sizeMultiplier,
            text = lines[index],
            shown = () =>
            {
                if (index > 0) return;
                if (info.saveDataShowed) SetMaskDataShown(info.featureName);
                data.fullMaskCallback?.Invoke();
            },
            ended = how =>
            {
                if (how == TutorialEnd.Used) data.clickTargetCallback?.Invoke();
                if (how is TutorialEnd.Used or TutorialEnd.Passed) ShowStep(data, info, index + 1);
                else data.forceCompleteCallback?.Invoke();
            },
        });
    }
}
