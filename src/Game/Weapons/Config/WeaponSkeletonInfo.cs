namespace Wickward.Game;

public sealed class WeaponSkeletonInfo
{
    public int weaponType;
    /// <summary>Trail that the weapon leaves in the air. It plays the same clips as its bearer.</summary>
    public SkeletonData skeletonAsset = null!;
    public List<SubtypeSkeletonInfo> subTypeInfo = [];

    public string GetSubTypeSkinName(int subTypeId) => Of(subTypeId).skeletonSkinName;
    public Template GetSubTypeLayout(int subTypeId) => Of(subTypeId).weaponLayout;

    public bool Has(int subTypeId) => subTypeInfo.Exists(info => info.subType == subTypeId);

    SubtypeSkeletonInfo Of(int subTypeId) => subTypeInfo.Find(info => info.subType == subTypeId)
        ?? throw new InvalidOperationException($"weapon type {weaponType} has no piece {subTypeId} in its skeleton data");
}
