namespace Wickward.Game;

/// <summary>The gallery's page of templates. They are shown without their behaviour: parts of the interface on the page, things of the world behind it.</summary>
public sealed partial class Gallery
{
    const float Room = 80, LargestUnit = 240, Backdrop = 400;

    SceneObject? m_thing, m_backdrop;

    public void ShowThings()
    {
        Begin(m_thingPage);
        foreach (var key in Template.Keys) m_entries.Add((key, () => ShowThing(key)));
        Finish();
    }

    void ForgetThing()
    {
        Scene.Destroy(m_thing);
        Scene.Destroy(m_backdrop);
        m_back.SetActive(true);
    }

    void ShowThing(string key)
    {
        ForgetThing();
        var thing = m_thing = Scene.InstantiateInactive(key);
        // Screens fill the window, so they are shown in the size of one.
        var isScreen = thing.Get<UiCanvas>() is { InWorld: false } || thing.Get<UiRect>() is { } whole && whole.AnchorMin != whole.AnchorMax;
        var isFlat = isScreen || thing.Get<UiRect>() != null;
        Still(thing);
        if (isFlat) ShowFlat(thing, isScreen);
        else ShowInWorld(thing);
    }

    void ShowFlat(SceneObject thing, bool isScreen)
    {
        thing.SetParent(m_thingStage, keepWorld: false);
        thing.SetActive(true);
        var rect = thing.Get<UiRect>() ?? thing.Add<UiRect>();
        rect.Anchor = rect.Pivot = new(0.5f);
        if (isScreen) rect.Size = new(1920, 1080);
        rect.Anchored = default;
        thing.LocalScale = new(Fit(rect.ActualSize, 2));
    }

    void ShowInWorld(SceneObject thing)
    {
        thing.Position = default;
        thing.SetActive(true);
        var (min, max) = (-Vector2.One, Vector2.One);
        var seen = new List<Renderer>();
        thing.GetAllInChildren(seen);
        foreach (var renderer in seen)
        {
            var (low, high) = renderer.Bounds;
            if (renderer is SoftLight or ParticleRenderer or TrailRenderer || high.X - low.X > 40) continue;
            (min, max) = (Vector2.Min(min, low), Vector2.Max(max, high));
        }
        var unit = Fit(max - min, LargestUnit);
        var page = m_thingPage.Need<UiRect>();
        Camera.LookAt((min + max) / 2 - page.CanvasPosition / unit, UiCanvas.Size.Y / 2 / unit);
        m_backdrop = new SceneObject("backdrop");
        var line = m_backdrop.Add<LineRenderer>();
        (line.Order, line.Width, line.Color) = (-10000, Backdrop, Palette.Get("DeathBridge/layer3"));
        line.Points = [new(-Backdrop, 0), new(Backdrop, 0)];
        m_back.SetActive(false);
    }

    /// <summary>Largest scale at which something of this size fits on the page.</summary>
    float Fit(Vector2 size, float most)
    {
        var room = m_thingPage.Need<UiRect>().ActualSize - new Vector2(Room);
        return Math.Min(Math.Min(room.X / Math.Max(size.X, 1), room.Y / Math.Max(size.Y, 1)), most);
    }

    static void Still(SceneObject o)
    {
        foreach (var c in o.Components)
            if (c is not (Renderer or UiGraphic or UiRect or UiLayout or UiLayoutElement or UiGroup or UiMask or BoneFollower)) Scene.Destroy(c);
        foreach (var child in o.Children) Still(child);
    }
}
