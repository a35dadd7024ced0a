namespace Wickward.Game;

/// <summary>A difficulty that can be chosen. A locked one tells what is missing.</summary>
public sealed class MapHomePrepareLevelDifficultyOptionItem : Component
{
    Button m_button = null!;
    UiImage m_imageDifficult = null!;
    UiText m_textDifficult = null!;
    SceneObject m_selectionContent = null!, m_lockContent = null!;
    /// <summary>Difficulty that must be won first; null for an unlocked one.</summary>
    [Live] MapDifficultyInfo? m_previousDifficultyInfo;

    [Live] public int difficultyId { get; private set; }
    public event Action<int>? Chosen;

    protected override void Awake() => m_button.Clicked += ItemOnClick;

    public void Init(MapDifficultyInfo difficultyInfo, MapDifficultyInfo? missing)
    {
        (difficultyId, m_previousDifficultyInfo) = (difficultyInfo.completeGameTime, missing);
        m_imageDifficult.Sprite = difficultyInfo.smallIcon;
        m_textDifficult.Text = MapBridge.GetModeName(difficultyId);
        m_lockContent.SetActive(missing != null);
        if (missing == null) return;
        m_imageDifficult.Color = Palette.Get("line");
        m_textDifficult.Color = Palette.Get("common");
    }

    public void Select(bool selected) => m_selectionContent.SetActive(selected);

    void ItemOnClick()
    {
        if (m_previousDifficultyInfo is { } missing) MainController.ShowNotice(Texts.Get("prepare-locked", MapBridge.GetModeName(missing.completeGameTime)));
        else Chosen.Raise(difficultyId);
    }
}
