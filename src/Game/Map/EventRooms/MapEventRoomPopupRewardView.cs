using System.Globalization;
using System.Text;

namespace Wickward.Game;

/// <summary>The receipt for what somebody in an event room has just given. It pays nothing: that has happened.</summary>
public sealed class MapEventRoomPopupRewardView : PopupView<(MapEventRoomData text, Relic? drawn)>
{
    const float SlideTime = 0.3f, SlideStep = 0.2f;
    /// <summary>From here on a gain fills up whatever is missing.</summary>
    const float Full = 10;

    SceneObject m_rewardContentLayout = null!;
    Template m_rewardItemExample = null!;
    string m_itemSlideAudioClip = "ui-select";
    [Live] int m_rows;
    [Live] bool m_isDone;

    protected override void Start()
    {
        var text = About.text;
        foreach (var reward in text.generalRewardInfos) Show(reward);
        if (text.rewardStats.HasModifier()) Add("stats", Texts.Get("event-stats"), StatLines(text.rewardStats), "");
        var relics = text.rewardRelics;
        if (relics.removeRelic != "" && relics.addRelic == "") ShowRelic(RelicBridge.GetRelic(relics.removeRelic));
        if (relics.addRelic != "") ShowRelic(RelicBridge.GetRelic(relics.addRelic));
        ShowRelic(About.drawn);
        if (m_rows == 0) Add("stats", Texts.Get("event-nothing"), "", "");
        SoundManager.PlaySound(m_itemSlideAudioClip);
    }

    void Show(MapEventRoomGeneralRewardInfo reward)
    {
        switch (reward.id)
        {
            case MapEventRoomGeneralRewardInfo.GENERAL_REWARD_ID_RESOURCE:
                var item = ItemBridge.GetItemInfo(reward.extendId);
                Add(item.sprite, item.name, "", ((int)reward.value).ToString(CultureInfo.InvariantCulture));
                break;
            case MapEventRoomGeneralRewardInfo.GENERAL_REWARD_ID_SPELL: Show(SpellBridge.GetSpellUIInfo(reward.extendId)); break;
            case MapEventRoomGeneralRewardInfo.GENERAL_REWARD_ID_TALENT: Show(TalentBridge.GetTalentUIInfo(reward.extendId)); break;
            case MapEventRoomGeneralRewardInfo.GENERAL_REWARD_ID_WEAPON:
                var weapon = WeaponBridge.GetWeaponUIInfo(reward.extendId, EquipmentBridge.GetCurrentEquipmentSubtype(reward.extendId));
                if (weapon != null) Add(weapon.objectIcon, weapon.generalName, weapon.generalDescription, "");
                break;
        }
    }

    void Show(SkillUIInfo skill) => Add(skill.icon, skill.generalName, skill.generalDescription, "");

    void ShowRelic(Relic? relic)
    {
        if (relic != null) Add(relic.icon, relic.relicName, relic.description, "");
    }

    static string StatLines(GenericModifier stats)
    {
        var lines = new StringBuilder();
        foreach (var stat in stats.GetAllOutputStats())
        {
            var share = stats.GetMultiplicativeOutputValue(stat);
            var value = share >= Full ? Texts.Get("event-full") : string.Create(CultureInfo.InvariantCulture, $"{share * 100:+0.##;-0.##}%");
            var line = $"{Texts.Get($"event-stat-{stat}".ToLowerInvariant())}: {value}";
            lines.AppendLine(share < 0 ? $"<color=#c2274a>{line}</color>" : line);
        }
        return lines.ToString().TrimEnd();
    }

    void Add(string icon, string name, string description, string amount) => Add(Pictures.Find(icon), name, description, amount);

    void Add(SpriteFrame? icon, string name, string description, string amount)
    {
        var row = Scene.Instantiate(m_rewardItemExample, m_rewardContentLayout).Need<MapEventRoomPopupRewardItemView>();
        row.Init(icon, name, description, amount);
        row.SlideIn(m_rows++ * SlideStep, SlideTime);
    }

    public void DoneOnClick()
    {
        if (m_isDone) return;
        m_isDone = true;
        ModuleBridge.CloseEventRoomRewardPopup();
        MapEventRoomController.donePopupRewardEvent.Raise();
    }
}
