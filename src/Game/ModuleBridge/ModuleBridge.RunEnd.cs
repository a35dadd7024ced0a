namespace Wickward.Game;

/// <summary>What a floor and a run leave behind, and the clean table before the next run.</summary>
public static partial class ModuleBridge
{
    /// <summary>Won, lost or left: everything that was earned is paid, and the hero goes home.</summary>
    public static void ShowCompleteRunner(BridgeMapCompleteRunnerParamInfo info)
    {
        // A run ends once, also when the hero falls in the moment in which he leaves.
        if (!MapBridge.HasRunToContinue) return;
        MapBridge.UpdateCurrentCompleteGameType(info.completeGameType);
        MapBridge.UpdateIsStartFromSaveGame(false);
        MapBridge.UpdateIsRunnerProgressing(false);
        QuestBridge.UpdateWinModeQuestProgress(0);
        ApplyAllLevelData();
        EquipmentBridge.CleanAdsSlotRarity();
        PanelCompleteBridge.FinishRun(info.completeGameType);
        AddShowCompletePanelWhenBackToHome();
        ExitGameSceneWithMaskWaiting(info.interPlacement, info.fullScreenCallback);
        MapBridge.UpdateCompleteData(info.completeGameType, info.stage, info.difficultId);
        GrowthFundBridge.CheckingNotifyOnEveryMode();
        MapBridge.ClaimStageReward();
        QuestBridge.SaveData();
    }

    /// <summary>Also after every floor, before the run is saved.</summary>
    public static void ApplyAllLevelData()
    {
        UpdateResourceLevelClaimProgresses(new(GetLevelResource(ID_GOLD), 0));
        ResourceBridge.ApplyLevelResourceData();
        EnemyBridge.ApplyEnemyWorldDeadLevelData(MapBridge.worldIndex);
        ClassBridge.ApplyMasteryExpInLevel();
        MapBridge.ApplyGoldExpectGainProgressTempValue();
        MapBridge.ApplyNextEventIndex();
        MapBridge.ApplyStatRewardByEventIndex();
        BoosterIngameBridge.ApplyBoosterUsedData();
    }

    public static void UpdateResourceLevelClaimProgresses(BridgePanelCompleteResourceLevelData resourceLevelClaim) =>
        PanelCompleteBridge.UpdateResourceLevelClaimProgresses(new(resourceLevelClaim.gold, resourceLevelClaim.soul));

    public static void CleanModuleDataOnInitRunner()
    {
        AdsDynamicBridge.CleanWeightData();
        BoosterIngameBridge.CleanBoosterUsedData();
        EnemyBridge.ClearEnemyWorldDead();
        CleanPanelCompleteInfo();
        CharacterStatsBridge.CleanGenericModifierApplied();
        RelicBridge.CLeanRelicSaveData();
        StatusEffectBridge.ClearPersistentStatusEffect();
        SelectCharacterBridge.ResetRerollCount();
        WeaponBridge.CleanWeaponEquipmentData();
    }

    public static void CleanModuleDataOnCompleteWorld() => EquipmentBridge.CleanAdsSlotRarity();

    public static void CleanPanelCompleteInfo()
    {
        PanelCompleteBridge.CleanWorldLevelCount();
        PanelCompleteBridge.CleanResourceLevelClaimProgresses();
        PanelCompleteBridge.CleanMasteryExpInLevelProgress();
    }

    public static int GetShowPanelCompleteCount() => PanelCompleteBridge.GetShowPanelCompleteCount();
    public static void UpdateShowPanelCompleteCount(int value) => PanelCompleteBridge.UpdateShowPanelCompleteCount(value);
    public static void UpdateWorldIndexStart(int worldIndex) => PanelCompleteBridge.UpdateWorldIndexStart(worldIndex);
    public static void UpdateWorldLevelCount(int worldLevelCount) => PanelCompleteBridge.UpdateWorldLevelCount(worldLevelCount);
    public static void UpdateLevelIndexPlayerDied(int levelDied) => PanelCompleteBridge.UpdateLevelIndexPlayerDied(levelDied);
    public static void UpdateMasteryExpInLevelProgressOnCompletePanel(int exp) => PanelCompleteBridge.UpdateMasteryExpInLevelProgress(exp);
}
