namespace Wickward.Game;

/// <summary>A place where a monster may stand: which one, is drawn when the floor begins.</summary>
public sealed class ObjectMonsterSpawner : Component
{
    UnlockCondition m_spawnRequirement = new();
    List<MonsterSelectionEntry> m_monsterList = [];

    /// <summary>Told what came; null when nothing did.</summary>
    public Action<SceneObject?>? OnSpawnedMonster { private get; set; }
    public string Chosen { get; private set; } = "";

    public string InitSpawner() => Chosen = m_spawnRequirement.Unlocked ? RandomizeMonster() : "";

    string RandomizeMonster()
    {
        Span<float> weights = stackalloc float[m_monsterList.Count];
        for (var i = 0; i < weights.Length; i++) weights[i] = m_monsterList[i].weight;
        return Chance.Weighted(weights) is >= 0 and var drawn ? m_monsterList[drawn].monsterRef : "";
    }

    public void SpawnMonster(Template? template)
    {
        var monster = template == null ? null : Scene.Instantiate(template, Object.Parent, Object.Position);
        if (monster != null && Object.LocalScale.X < 0) monster.LocalScale *= new Vector2(-1, 1);
        OnSpawnedMonster?.Invoke(monster);
    }
}
