namespace Wickward.Game;

/// <summary>A pressed button of the hero answers with light: a short burst, and where it is wanted a tint for as long as it is held.</summary>
public sealed class ButtonFeedbackView : Component
{
    const float Burst = 0.3f;

    ActionButton m_button = null!;
    UiImage m_effect = null!;
    /// <summary>Both are tinted; without them there is only the burst.</summary>
    UiImage? m_boxIcon, m_avatarIcon;
    Color m_onClickColor = Color.White;
    float m_changeColorInOutDuration = 0.15f;
    [Live] IButtonCooldown? m_cooldown;
    [Live] Color m_light;

    protected override void Awake()
    {
        m_cooldown = Object.Get<IButtonCooldown>();
        m_light = m_effect.Color;
        Input.Pressed += OnPressed;
        Input.Released += OnReleased;
    }

    void OnPressed(GameAction action)
    {
        if (action != m_button.Action || !Object.ActiveInTree) return;
        Tint(m_boxIcon, m_onClickColor);
        Tint(m_avatarIcon, m_onClickColor);
        if (m_cooldown?.IsOnCooldown() == true) return;
        Tweens.Kill(m_effect);
        Tweens.Kill(m_effect.Object);
        m_effect.Object.SetActive(true);
        m_effect.Object.LocalScale = new(0.7f);
        m_effect.Color = m_light;
        m_effect.Object.Scale(1.25f, Burst).SetUnscaled();
        m_effect.Fade(0, Burst).SetUnscaled();
    }

    void OnReleased(GameAction action)
    {
        if (action != m_button.Action) return;
        Tint(m_boxIcon, Color.White);
        Tint(m_avatarIcon, Color.White);
    }

    void Tint(UiImage? image, Color to)
    {
        if (image == null) return;
        Tweens.Kill(image);
        image.Tint(to, m_changeColorInOutDuration).SetUnscaled();
    }
}
