namespace Wickward.Game;

/// <summary>Shows the class that was just won stepping out of the dark. Blocks all input until it ends.</summary>
public sealed class PopupCollectSkillEffect : Component
{
    const string Clip = "blue";

    UiSkeleton m_skeleton = null!;
    SceneObject m_blockInput = null!;
    string m_audio = "";
    [Live] bool m_showing;

    public void OnShow(string skin, string weapon)
    {
        if (m_showing) return;
        m_showing = true;
        m_blockInput.SetActive(true);
        m_skeleton.Object.SetActive(true);
        m_skeleton.Puppet.Clear(0);
        m_skeleton.SetMixSkin(skin, weapon);
        SoundManager.PlaySound(m_audio);
        m_skeleton.Play(Clip).Completed += _ => ShowComlete();
    }

    public void ShowComlete()
    {
        m_showing = false;
        m_blockInput.SetActive(false);
        m_skeleton.Object.SetActive(false);
    }
}
