namespace Wickward.Game;

/// <summary>Bronze as a rule, silver for the lucky: which chest stands here is drawn when the floor begins.</summary>
public sealed class LootChestEvolveObject : Component
{
    SceneObject[] m_chestObjects = [];

    protected override void Awake()
    {
        var silver = LootModel.config.chanceUpgradeFromBronzeToSilver >= Chance.Range(0, 100);
        for (var i = 0; i < m_chestObjects.Length; i++) m_chestObjects[i].SetActive(i == Math.Min(silver ? 1 : 0, m_chestObjects.Length - 1));
    }
}
