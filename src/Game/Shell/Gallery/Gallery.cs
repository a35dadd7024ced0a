namespace Wickward.Game;

/// <summary>The gallery ("--scene gallery"): all figures with their skins and clips, all pictures, templates, sounds and fights.</summary>
public sealed partial class Gallery : Component
{
    ScrollList m_names = null!, m_skins = null!, m_clips = null!, m_grid = null!;
    SceneObject m_figurePage = null!, m_gridPage = null!, m_kitPage = null!, m_thingPage = null!, m_thingStage = null!, m_back = null!;
    UiSkeleton m_figure = null!;
    UiText m_title = null!;

    readonly List<(string name, Action show)> m_entries = [];
    int m_chosen;

    public static void Open(string name)
    {
        foreach (var old in Scene.Root.Children.ToArray()) if (old != Lasting.Root) Scene.TearDown(old);
        Scene.Instantiate("gallery");
    }

    protected override void Start() => ShowFigures();

    public void ShowFigures()
    {
        Begin(m_figurePage);
        foreach (var key in Pictures.SkeletonKeys.Order(StringComparer.Ordinal)) m_entries.Add((key, () => ShowFigure(key)));
        Finish();
    }

    public void ShowPictures()
    {
        Begin(m_gridPage);
        foreach (var group in Pictures.Keys.GroupBy(GroupOf).OrderBy(g => g.Key, StringComparer.Ordinal))
        {
            var keys = group.Order(StringComparer.Ordinal).ToArray();
            m_entries.Add(($"{group.Key} ({keys.Length})", () => ShowCells(keys, (cell, key) => cell.Find("icon")!.Need<UiImage>().Sprite = Pictures.Get(key), null)));
        }
        Finish();
    }

    /// <summary>Group of a picture: its folder, the first word of its name, or "icons".</summary>
    static string GroupOf(string key) => key.Contains('/') ? key[..key.LastIndexOf('/')] : key.Contains('-') ? key[..key.IndexOf('-')] + "-" : "icons";

    public void ShowKit()
    {
        Begin(m_kitPage);
        m_entries.Add(("interface", () => { }));
        Finish();
    }

    public void ShowSounds()
    {
        Begin(m_gridPage);
        m_entries.Add(("music", () => ShowCells([.. Music.Names.Order(StringComparer.Ordinal)], null, key => Music.Play(key))));
        foreach (var group in Sounds.Names.GroupBy(name => name.Split('-', '_')[0]).OrderBy(g => g.Key, StringComparer.Ordinal))
        {
            var keys = group.Order(StringComparer.Ordinal).ToArray();
            m_entries.Add(($"{group.Key} ({keys.Length})", () => ShowCells(keys, null, Play)));
        }
        Finish();
    }

    /// <summary>Lists every monster in each of its ranks, by world; a tap lets it fight a hero who stands still.</summary>
    public void ShowFights()
    {
        Begin(m_gridPage);
        foreach (var world in EnemyBridge.GetSpecies().GroupBy(species => species[..2]))
        {
            var keys = world.SelectMany(species => Enumerable.Range(1, 3).Select(rank => $"{species}-{rank}")).Where(Texts.Has).Select(key => $"{key}/{Texts.Get(key)}").ToArray();
            m_entries.Add((world.Key, () => ShowCells(keys, (cell, key) => cell.Find("icon")!.Need<UiImage>().Sprite = Face(key), key => MonsterShow.Open($"fight/{key.Split('/')[0]}"))));
        }
        Finish();
    }

    /// <summary>Ranks count from 1 in names, but from 0 in pictures.</summary>
    static SpriteFrame? Face(string key)
    {
        var rank = key.IndexOf('/') - 1;
        return Pictures.Find($"face-{key[..rank]}{key[rank] - '1'}");
    }

    Voice? m_playing;

    void Play(string sound)
    {
        // A looping sound would never end by itself.
        m_playing?.Stop();
        m_playing = Sounds.Play(sound);
    }

    void Begin(SceneObject page)
    {
        m_entries.Clear();
        ForgetThing();
        m_chosen = 0;
        m_figurePage.SetActive(page == m_figurePage);
        m_gridPage.SetActive(page == m_gridPage);
        m_kitPage.SetActive(page == m_kitPage);
        m_thingPage.SetActive(page == m_thingPage);
    }

    void Finish()
    {
        m_names.Show(m_entries.Count, (row, index) => Row(row, m_entries[index].name, index == m_chosen, () => Choose(index)));
        Choose(0);
    }

    void Choose(int index)
    {
        m_chosen = index;
        m_title.Text = m_entries[index].name;
        m_entries[index].show();
        m_names.Refresh();
    }

    static void Row(SceneObject row, string text, bool chosen, Action click)
    {
        var label = row.Find("label")!.Need<UiText>();
        label.Text = text;
        label.Color = Palette.Get(chosen ? "pickup" : "ash");
        var button = row.Need<Button>();
        button.ClearClicked();
        button.Clicked += click;
    }

    void ShowFigure(string key)
    {
        var data = Pictures.GetSkeleton(key);
        m_figure.Data = data;
        m_figure.SetSkin(data.Skins.Length > 0 && key == "hero" ? "class-0" : "default");
        string[] skins = ["default", .. data.Skins];
        m_skins.Show(skins.Length, (row, index) => Row(row, skins[index], false, () => m_figure.SetSkin(skins[index])));
        m_clips.Show(data.Clips.Length, (row, index) => Row(row, data.Clips[index].Name, false, () => m_figure.Play(data.Clips[index].Name, loop: true)));
        if (data.Clips.Length > 0) m_figure.Play(data.Clips[0].Name, loop: true);
        else m_figure.Puppet.ClearAll();
        Fit();
    }

    /// <summary>Scales the figure to the stage, whether it is a boss or a coin.</summary>
    void Fit()
    {
        var (min, max) = m_figure.Puppet.RestBounds;
        var stage = m_figure.Object.Parent!.Need<UiRect>().ActualSize - new Vector2(80);
        var scale = Math.Clamp(Math.Min(stage.X / Math.Max(max.X - min.X, 1), stage.Y / Math.Max(max.Y - min.Y, 1)), 0.3f, 5);
        m_figure.Object.LocalScale = new(scale);
        m_figure.Rect.Anchored = -(min + max) / 2 * scale;
    }

    void ShowCells(string[] keys, Action<SceneObject, string>? picture, Action<string>? click) => m_grid.Show(keys.Length, (cell, index) =>
    {
        cell.Find("icon")!.SetActive(picture != null);
        picture?.Invoke(cell, keys[index]);
        cell.Find("label")!.Need<UiText>().Text = keys[index].Split('/')[^1];
        var button = cell.Need<Button>();
        button.ClearClicked();
        button.Clicked += () => click?.Invoke(keys[index]);
    });
}
