namespace Wickward.Game;

public static class ModuleRectTransformUtils
{
    /// <summary>Where a rectangle has to be anchored to lie over another one, whatever their parents are.</summary>
    public static Vector2 GetAnchorPosWhenConvertToRectTransform(UiRect from, UiRect to) =>
        to.Anchored + (to.Object.Parent!.ToLocal(from.Object.Position) - to.Object.LocalPosition);
}
