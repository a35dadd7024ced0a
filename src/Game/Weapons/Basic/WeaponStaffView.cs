namespace Wickward.Game;

/// <summary>A chain of blows with a long pole.</summary>
public sealed class WeaponStaffView : WeaponComboView;
