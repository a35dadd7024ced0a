namespace Wickward.Game;

/// <summary>A place where a monster may stand. Which one is drawn when the floor begins.</summary>
public sealed class ObjectMonsterSpawner : Component
{
    UnlockCondition m_spawnRequirement = new();
    List<MonsterSelectionEntry> m_monsterList = [];
    /// <summary>Place in the order in which monsters get the higher ranks, from 1; 0 = as its turn comes.</summary>
    int m_lead;

    /// <summary>Raised with the monster that came; null when none did.</summary>
    event Action<SceneObject?>? OnSpawnedMonster;
    public string Chosen { get; private set; } = "";

    /// <summary>Keeps a list of awaited monsters up to date: those that come replace their spawn points, and points where none comes are removed.</summary>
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
