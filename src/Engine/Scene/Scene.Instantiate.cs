using System.Numerics;

namespace Wickward.Engine;

/// <summary>Making and copying objects. Their components have had Awake when these calls return; Start follows later.</summary>
public static partial class Scene
{
    /// <summary>A new object from a template by its key, at a place in the world or, without one, where the template stands below the parent.</summary>
    public static SceneObject Instantiate(string template, SceneObject? parent = null, Vector2? at = null) =>
        Instantiate(Template.Load(template), parent, at);

    /// <summary>A new inactive object from a template, for calling <c>Init(...)</c> before Awake.</summary>
    public static SceneObject InstantiateInactive(string template, SceneObject? parent = null, Vector2? at = null) =>
        InstantiateInactive(Template.Load(template), parent, at);

    public static SceneObject InstantiateInactive(Template template, SceneObject? parent = null, Vector2? at = null)
    {
        var copy = Copier.Copy(template.Prototype);
        copy.SetActive(false);
        return Enter(copy, parent, at);
    }

    public static SceneObject Instantiate(Template template, SceneObject? parent = null, Vector2? at = null) =>
        Enter(Copier.Copy(template.Prototype), parent, at);

    /// <summary>
    /// A copy of a living object with its subtree; references into the subtree point into the copy. The copy is placed below the new
    /// parent as the original is below its own, or keeps the place in the world, which it always does without a parent.
    /// </summary>
    public static SceneObject Instantiate(SceneObject original, SceneObject? parent = null, bool keepWorld = false)
    {
        keepWorld |= parent == null;
        var size = keepWorld ? original.UiRect?.ActualSize : null;
        if (size != null) parent?.UiRect?.Arrange();
        var copy = Copier.Copy(original);
        copy.HangLoose(parent ?? Root);
        if (keepWorld)
        {
            copy.PlaceAt(original.Position, original.Rotation, original.WorldScale);
            if (size is { } kept) copy.UiRect!.Moor(kept);
        }
        copy.RefreshActive();
        return copy;
    }

    public static T Instantiate<T>(T original, SceneObject? parent = null, bool keepWorld = false) where T : Component
    {
        var index = 0;
        foreach (var c in original.Object.Components)
        {
            if (c == original) break;
            if (!c.Removed) index++;
        }
        return (T)Instantiate(original.Object, parent, keepWorld).Components[index];
    }

    static SceneObject Enter(SceneObject copy, SceneObject? parent, Vector2? at)
    {
        copy.HangLoose(parent ?? Root);
        if (at is { } place) copy.Position = place;
        copy.RefreshActive();
        return copy;
    }
}
