namespace Wickward.Game;

/// <summary>A solid door that only stands there. Whatever takes it away lets it drop into the floor.</summary>
public sealed class ObjectIronDoor : Component, ILeaves
{
    const float Rattle = 0.2f, Drop = 0.35f;

    BoxCollider m_collider = null!;
    SpriteRenderer m_sprite = null!;
    string m_audio = "obj-pillar-hit";

    public void Leave()
    {
        SoundManager.PlaySoundAt("obj-spear-trap-ready", Object.Position);
        m_sprite.Object.Shake(Rattle, 0.08f, 30);
        Tweens.After(Rattle, () => m_sprite.Object.MoveLocalY(-m_collider.Size.Y - 0.2f, Drop).SetEase(Ease.InQuad).OnComplete(() =>
        {
            SoundManager.PlaySoundAt(m_audio, Object.Position, 15);
            if (Camera.Sees(Object.Position)) GameController.ShakeCameraWeak();
            Object.SetActive(false);
        })).SetTarget(this);
    }
}
