namespace Wickward.Game;

/// <summary>Heals the hero with each chest, whatever is in it.</summary>
public sealed class RelicGrimFortunes : RelicObject
{
    float m_intellegentScalingHeal = 1.2f;

    protected override void Begin() => LootController.lootChestEvent += OnLootChest;

    void OnLootChest(BridgeLootChestInfo chest)
    {
        GameController.UpdateHP(HeroMagic.Now.Power * m_intellegentScalingHeal + RelicBridge.GetRelic(relicId)!.basePower);
        Worked();
    }
}
