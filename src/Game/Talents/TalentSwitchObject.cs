namespace Wickward.Game;

/// <summary>A stand with a talent; never the second spell.</summary>
public sealed class TalentSwitchObject : ObjectSwitchItemBase
{
    int m_forceTalent = -1;

    protected override void InitInfo()
    {
        var talent = isForceOption && m_forceTalent >= 0 && m_forceTalent != TalentModel.SpellTalent ? m_forceTalent : TalentSwitchLogic.GetRandomTalentId();
        Offer(talent, TalentBridge.GetTalentUIInfo(talent).icon);
    }

    protected override void ClaimReward()
    {
        base.ClaimReward();
        MainController.OpenPopup(PopupType.TalentSwitch, targetItemId);
    }
}
