namespace Wickward.Game;

/// <summary>A place where a monster may stand: which one, is drawn when the floor begins.</summary>
public sealed class ObjectMonsterSpawner : Component
{
    UnlockCondition m_spawnRequirement = new();
    List<MonsterSelectionEntry> m_monsterList = [];
    /// <summary>Whoever comes is the first, second ... to have a higher rank; 0 = when his turn comes.</summary>
    int m_lead;

    /// <summary>Told what came; null when nothing did.</summary>
    event Action<SceneObject?>? OnSpawnedMonster;
    public string Chosen { get; private set; } = "";

    /// <summary>In a list of monsters that somebody waits for, whoever comes takes the place of his spawn point; where nobody comes, nobody is awaited.</summary>
    public static void Follow(List<SceneObject> awaited, Action<SceneObject?> came)
    {
        foreach (var place in awaited.ToArray())
        {
            if (place.Get<ObjectMonsterSpawner>() is not { } spawner) continue;
            spawner.OnSpawnedMonster += monster =>
            {
                if (monster == null) awaited.Remove(place);
                else awaited[awaited.IndexOf(place)] = monster;
                came(monster);
            };
        }
    }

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
        if (monster?.Get<MonsterController>() is { } ranked) ranked.Lead = m_lead;
        OnSpawnedMonster?.Invoke(monster);
    }
}
