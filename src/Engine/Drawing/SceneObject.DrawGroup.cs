namespace Wickward.Engine;

/// <summary>The groups in which the object is drawn.</summary>
public sealed partial class SceneObject
{
    /// <summary>The innermost group on this object; its renderers and everything below belong to it.</summary>
    internal DrawGroup? DrawGroup;

    /// <summary>The nearest group on this object or above.</summary>
    internal DrawGroup? NearestDrawGroup
    {
        get
        {
            for (var o = this; o != null; o = o.m_parent) if (o.DrawGroup is { } group) return group;
            return null;
        }
    }
}
