namespace Wickward.Game;

/// <summary>The first time somebody else may go: the player looks at another one, reads what he brings along, and sends him.</summary>
static class SelectCharacterLesson
{
    const string Name = "select_character_first";
    /// <summary>Real seconds to read what somebody brings along, and after which it goes by itself.</summary>
    const float Read = 1, Stays = 6;

    public static bool IsDue => !UnlockTutorialBridge.IsMaskDataShown(Name);

    /// <summary>What sends whoever was chosen is asked for when he may go, and also when the player wants no more of this.</summary>
    public static void Begin(SceneObject somebody, SceneObject details, Func<SceneObject> go)
    {
        Point(new() { target = somebody, text = "guide-first-somebody", shown = static () => UnlockTutorialBridge.SetMaskDataShown(Name) }, "select-mage",
            () => Point(new() { target = details, text = "guide-first-details", isUsed = false, readSeconds = Read, lifeSeconds = Stays }, "character-info",
            () => Point(new() { target = go(), text = "guide-first-go" }, "button-play-character", null, null), () => go()), () => go());
    }

    static void Point(TutorialStep step, string done, Action? then, Action? left)
    {
        step.text = Texts.Get(step.text);
        step.ended = how =>
        {
            if (how is TutorialEnd.Used or TutorialEnd.Passed)
            {
                TrackingManager.Log("TUTORIAL", ("feature_name", "tut-run2"), ("str_value", done));
                then?.Invoke();
            }
            else left?.Invoke();
        };
        UnlockTutorialBridge.PointAt(step);
    }
}
