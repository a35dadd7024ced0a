namespace Wickward.Game;

/// <summary>Short notices over everything else: each pops in, stays long enough to be read, rises and fades.</summary>
public sealed class MessageUI : Component
{
    float m_startScale = 0.5f, m_appearDuration = 0.2f;
    Ease m_appearEase = Ease.OutBack;
    float m_moveUpDelay = 0.4f, m_moveUpScreenRatio = 0.25f, m_moveUpDuration = 0.6f;
    Ease m_moveUpEase = Ease.OutQuad;
    float m_dissipateDelay = 0.1f, m_dissipateDuration = 0.3f;
    Ease m_dissipateEase = Ease.OutQuad;
    /// <summary>Additional seconds for each letter, so that long notices can be read.</summary>
    float m_secondsPerLetter = 0.035f;
    SceneObject m_content = null!;
    UiText m_text = null!;
    UiImage m_icon = null!;

    [Live] Vector2 m_startPos;
    [Live] int m_currentId;
    readonly Dictionary<int, SceneObject> m_messageList = [];

    protected override void Awake()
    {
        m_startPos = m_content.LocalPosition;
        MainController.noticeEvent += OnNotice;
    }

    void OnNotice(string message, SpriteFrame? icon)
    {
        m_text.Text = message;
        m_icon.Sprite = icon;
        m_icon.Object.SetActive(icon != null);
        var toast = Scene.Instantiate(m_content, Object);
        toast.LocalPosition = m_startPos;
        toast.SetActive(true);
        m_messageList[m_currentId] = toast;
        AppearAnimation(m_currentId);
        MoveUpAnimation(m_currentId, Math.Max(m_moveUpDelay, message.Length * m_secondsPerLetter));
        m_currentId++;
    }

    void AppearAnimation(int id)
    {
        var toast = m_messageList[id];
        toast.LocalScale = new(m_startScale);
        toast.Scale(1, m_appearDuration).SetEase(m_appearEase).SetUnscaled();
    }

    void MoveUpAnimation(int id, float delay)
    {
        var toast = m_messageList[id];
        var height = m_moveUpScreenRatio * UiCanvas.Size.Y / 2;
        toast.MoveLocalY(m_startPos.Y + height, m_moveUpDuration).SetDelay(delay).SetEase(m_moveUpEase).SetUnscaled().OnComplete(() => DissipateAnimation(id));
    }

    void DissipateAnimation(int id)
    {
        var toast = m_messageList[id];
        toast.Need<UiGroup>().Fade(0, m_dissipateDuration).SetDelay(m_dissipateDelay).SetEase(m_dissipateEase).SetUnscaled().OnComplete(() =>
        {
            m_messageList.Remove(id);
            Scene.Destroy(toast);
        });
    }
}
