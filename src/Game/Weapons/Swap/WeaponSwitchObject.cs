namespace Wickward.Game;

/// <summary>A stand with a weapon of another kind: of those that the player wears, the piece in its slot.</summary>
public sealed class WeaponSwitchObject : ObjectSwitchItemBase
{
    /// <summary>Kind of weapon on the stand; below 0 chance decides.</summary>
    int m_forceWeapon = -1;

    protected override void InitInfo()
    {
        var weapon = isForceOption && m_forceWeapon >= 0 ? m_forceWeapon : WeaponSwitchLogic.GetRandomWeaponId();
        if (weapon < 0) Scene.Destroy(Object);
        else Offer(weapon, WeaponBridge.GetWeaponUIInfo(weapon, EquipmentBridge.GetCurrentEquipmentSubtype(weapon))?.objectIcon);
    }

    protected override void ClaimReward()
    {
        base.ClaimReward();
        MainController.OpenPopup(PopupType.WeaponSwitch, targetItemId);
    }
}
