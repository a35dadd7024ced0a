namespace Wickward.Game;

/// <summary>A chest that opens at a touch.</summary>
public sealed class LootChestObject : Component
{
    public enum ChestState { Close, Open }

    int chestType;
    SceneObject m_lootPosition = null!;
    Skeleton m_skeleton = null!;
    string m_clipOpen = "loot-chest";
    [Live] ChestState m_currentChestState;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_currentChestState == ChestState.Open || !other.IsHero()) return;
        m_currentChestState = ChestState.Open;
        m_skeleton.Play("open");
        SoundManager.PlaySoundAt(m_clipOpen, Object.Position);
        LootController.LootChest(new(chestType, m_lootPosition.Position));
    }
}
