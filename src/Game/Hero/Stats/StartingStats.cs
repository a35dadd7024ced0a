namespace Wickward.Game;

/// <summary>The numbers with which a hero of some class begins the next run, whatever the last hero had found.</summary>
public readonly record struct StartingStats(float Health, float Attack, float Mana, float Magic, float Armour, float Critical)
{
    static readonly StatSource[] s_foundOnTheWay = [StatSource.Trait, StatSource.Relic, StatSource.Event, StatSource.Buff];

    public static StartingStats Of(int classId) => ClassBridge.SpeakFor(classId, () =>
    {
        var weapon = ClassBridge.GetClassWeaponId(classId);
        return new StartingStats(
            Output(OutputCharacterStatType.MaxHP, Base(BaseCharacterStatType.Vitality)),
            WeaponBridge.GetStroke(weapon, s_foundOnTheWay).Damage,
            Output(OutputCharacterStatType.MaxMP, ClassBridge.GetClassStatInfo(classId)?.defaultMP ?? 0),
            Output(OutputCharacterStatType.MagicPower, Base(BaseCharacterStatType.Intelligent)),
            Base(BaseCharacterStatType.Armor), Base(BaseCharacterStatType.CriticalChance));

        float Base(BaseCharacterStatType stat) => CharacterStatsModel.Base(stat, weapon, s_foundOnTheWay);
        float Output(OutputCharacterStatType stat, float value) => CharacterStatsModel.Output(stat, weapon, value, s_foundOnTheWay);
    });
}
