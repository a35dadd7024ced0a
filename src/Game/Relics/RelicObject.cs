namespace Wickward.Game;

/// <summary>
/// One owned relic at work during a run: it changes stats, listens to what happens and counts. Its counter stands on the bar, and what
/// it has counted survives a broken-off run.
/// </summary>
public class RelicObject : Component, IRelicProvider
{
    protected List<BaseStatModifier> baseStatModifiers = [];
    protected List<OutputStatModifier> outputStatModifiers = [];
    [Live] protected RelicData m_relicData;

    public string relicId => m_relicData.relicID;
    public RelicData RelicData => m_relicData;

    /// <summary>As soon as it is owned; in a continued run with what it had counted.</summary>
    public virtual void Init(RelicData relicData)
    {
        m_relicData = relicData;
        ModuleBridge.RegisterSaveAllSaveGameDataEvent(SaveProgress);
        RelicController.dismissRelicEvent += OnDismissRelic;
    }

    /// <summary>What it has counted; -1 when there is nothing to keep.</summary>
    protected virtual int GetRelicProgress() => -1;

    /// <summary>What it had counted when the run was left, else the number with which it begins.</summary>
    protected int Restored(int fresh) =>
        ModuleBridge.isStartFromSaveGame && RelicSaveGameModel.GetLastSaveRelicProgress(m_relicData) is >= 0 and var saved ? saved : fresh;

    void SaveProgress()
    {
        if (GetRelicProgress() is >= 0 and var progress) RelicSaveGameModel.UpdateLastSaveRelicProgress(m_relicData, progress);
    }

    /// <summary>Only this very copy goes.</summary>
    void OnDismissRelic(RelicData relicData)
    {
        if (relicData == m_relicData) Scene.Destroy(Object);
    }

    protected override void OnDestroy() => ModuleBridge.RemoveModifierProvider(this, !Scene.TearingDown);

    int IModifierProvider.GetPriority() => 1;
    StatSource IModifierProvider.GetStatSource() => StatSource.Relic;
    IReadOnlyList<BaseCharacterStatType> IModifierProvider.GetAllBaseStats() => baseStatModifiers.ConvertAll(static m => m.baseCharacterStatType);
    IReadOnlyList<OutputCharacterStatType> IModifierProvider.GetAllOutputStats() => outputStatModifiers.ConvertAll(static m => m.outputCharacterStatType);
    float IModifierProvider.GetAdditiveValue(BaseCharacterStatType stat) => baseStatModifiers.Find(m => m.baseCharacterStatType == stat)?.additiveValue ?? 0;
    float IModifierProvider.GetMultiplicativeValue(BaseCharacterStatType stat) => baseStatModifiers.Find(m => m.baseCharacterStatType == stat)?.multiplicativeValue ?? 0;
    float IModifierProvider.GetAdditiveOutputValue(OutputCharacterStatType stat) => GetAdditiveOutput(stat);
    float IModifierProvider.GetMultiplicativeOutputValue(OutputCharacterStatType stat) => GetMultiplicativeOutput(stat);

    /// <summary>Who changes these with what happens calls <see cref="ModuleBridge.CalculateOutputStats"/> each time.</summary>
    protected virtual float GetAdditiveOutput(OutputCharacterStatType stat) => outputStatModifiers.Find(m => m.outputCharacterStatType == stat)?.additiveValue ?? 0;
    protected virtual float GetMultiplicativeOutput(OutputCharacterStatType stat) => outputStatModifiers.Find(m => m.outputCharacterStatType == stat)?.multiplicativeValue ?? 0;
}
