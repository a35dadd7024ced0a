namespace Wickward.Game;

/// <summary>What enemies are worth by their role and rank, and how that grows with chapter, difficulty, stage and floor.</summary>
public sealed class EnemyConfigObject : ConfigObject
{
    public sealed class Growth
    {
        public float chapter, difficulty, localStage, room, constant;

        public float At(BridgeMapChapterStageInGameData place) =>
            (chapter * place.chapterIndex + 1) * (difficulty * place.modeIndex + 1) * (localStage * place.stageLocalIndex + 1) * (room * place.roomIndex + 1);
    }

    /// <summary>Plain numbers of the lowest rank.</summary>
    public sealed class Role
    {
        public int baseMaxHp = 100, baseDamage, baseGoldDrop;
        public float knockbackRatio = 1;
    }

    /// <summary>Factors of a rank.</summary>
    public sealed class Tier
    {
        public float hp = 1, damage = 1, gold = 1;
    }

    public Growth attack = new(), hp = new();
    public Dictionary<string, Role> roles = [];
    public List<Tier> tiers = [new()];
    public float goldDropLevelScale;

    public EnemyTypeBase Type(string name, EnemySpecies species, int extendId)
    {
        var role = roles.GetValueOrDefault(species.role) ?? new();
        var tier = tiers[Math.Clamp(extendId, 0, tiers.Count - 1)];
        return new()
        {
            id = species.id,
            extendId = extendId,
            speciesName = name,
            comesIntoRooms = species.role is not (EnemySpecies.Boss or EnemySpecies.Old),
            baseMaxHp = (int)MathF.Round(role.baseMaxHp * tier.hp),
            baseDamage = (int)MathF.Round(role.baseDamage * tier.damage),
            baseGoldDrop = (int)MathF.Round(role.baseGoldDrop * tier.gold),
            goldDropLevelScale = goldDropLevelScale,
            knockbackRatio = role.knockbackRatio,
        };
    }
}
