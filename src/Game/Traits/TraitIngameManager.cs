namespace Wickward.Game;

/// <summary>Sets those traits to work that do something by themselves, and asks once how traits are offered.</summary>
public sealed class TraitIngameManager : Component
{
    public sealed class ShowBoosterRemoteConfig
    {
        public ShowBoosterConfig? data;
    }

    [Live] readonly Dictionary<string, SceneObject> m_traitObjects = [];

    protected override void Start()
    {
        foreach (var trait in TraitBridge.Current) OnEquipTrait(trait);
        TraitController.equipTraitEvent += OnEquipTrait;
        TraitController.removeTraitEvent += OnRemoveTrait;
        if (TraitBridge.GetTraitBoosterConfig() == null && RemoteConfig.GetJsonValue<ShowBoosterRemoteConfig>("SHOW_BOOSTER")?.data is { } offer) TraitBridge.SetTraitBoosterConfig(offer);
    }

    void OnEquipTrait(string traitId)
    {
        if (!m_traitObjects.ContainsKey(traitId) && TraitBridge.GetTrait(traitId)?.traitObject is { } template) m_traitObjects[traitId] = Scene.Instantiate(template, Object);
    }

    void OnRemoveTrait(string traitId)
    {
        if (m_traitObjects.Remove(traitId, out var made)) Scene.Destroy(made);
    }
}
