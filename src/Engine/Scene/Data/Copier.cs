using System.Reflection;

namespace Wickward.Engine;

/// <summary>
/// Copies a subtree. Copies get the fields that data filled and those that are public; running state begins anew. The copy
/// has no parent yet and nothing in it is awake.
/// </summary>
static class Copier
{
    static int s_run;

    public static SceneObject Copy(SceneObject original)
    {
        var copies = Scratch<object>.Take();
        var twins = new Twins(++s_run, copies);
        try
        {
            var copy = CopyTree(original, null, twins);
            FillTree(original, twins);
            return copy;
        }
        finally { Scratch<object>.Give(copies); }
    }

    static SceneObject CopyTree(SceneObject original, SceneObject? parent, in Twins twins)
    {
        var copy = SceneObject.Loose(original.Name, original.ActiveSelf);
        twins.Add(original, copy);
        copy.Tag = original.Tag;
        copy.Layer = original.Layer;
        copy.LocalPosition = original.LocalPosition;
        copy.LocalRotation = original.LocalRotation;
        copy.LocalScale = original.LocalScale;
        if (parent != null) copy.HangLoose(parent);
        var components = original.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var c = components[i];
            if (c.Removed) continue;
            var made = ComponentTypes.Make(c.GetType());
            copy.Hang(made);
            made.Enabled = c.Enabled;
            twins.Add(c, made);
        }
        var children = original.Children;
        for (var i = 0; i < children.Count; i++)
            if (!children[i].IsMadeAgain) CopyTree(children[i], copy, twins);
        return copy;
    }

    static void FillTree(SceneObject original, in Twins twins)
    {
        var components = original.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].Removed) continue;
            try { Fill(components[i], (Component)twins.Of(components[i]), twins); }
            catch (Exception e) { Log.Error($"{components[i]} copied", e); }
        }
        var children = original.Children;
        for (var i = 0; i < children.Count; i++)
            if (!children[i].IsMadeAgain) FillTree(children[i], twins);
    }

    static void Fill(Component from, Component to, in Twins twins)
    {
        var filling = from.Filling;
        to.Filling = filling.Bare;
        if (filling.Values is { } values)
        {
            for (var i = 0; i < values.Length; i++)
            {
                var member = filling.Members[i];
                member.Set(to, values[i] is { } value && member.Cloner is { } cloner ? cloner.Clone(value, twins) : values[i]);
            }
            return;
        }
        foreach (var member in filling.Members) Give(member, from, to, twins);
        foreach (var member in Members.Of(from.GetType()).Copied)
        {
            if (Array.IndexOf(filling.Members, member) < 0) Give(member, from, to, twins);
        }
        if (from is UiControl) CopyListeners(from, to, twins);
        to.CopyFrom(from);
    }

    static void Give(Member member, Component from, Component to, in Twins twins)
    {
        var value = member.Get(from);
        // An object that code put there may belong to others, so it is shared; only one that data made is copied with all it holds.
        if (value != null && member.Cloner is { } cloner && (!cloner.IsData || from.Filling.Members.Contains(member))) value = cloner.Clone(value, twins);
        member.Set(to, value);
    }

    /// <summary>
    /// Gives a copied control the listeners of the original. Those inside the copied subtree are left out:
    /// their copies listen by themselves when they wake.
    /// </summary>
    static void CopyListeners(Component from, Component to, in Twins twins)
    {
        for (var t = from.GetType(); t != null && t != typeof(Component); t = t.BaseType)
        {
            foreach (var field in t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!field.FieldType.IsAssignableTo(typeof(Delegate)) || field.GetValue(from) is not Delegate all) continue;
                Delegate? kept = null;
                foreach (var listener in all.GetInvocationList())
                    if (ListenerOwner(listener.Target) is not { } owner || !twins.Has(owner)) kept = Delegate.Combine(kept, listener);
                field.SetValue(to, kept);
            }
        }
    }

    /// <summary>The object whose code the listener is; for a lambda that captures values, the object around it.</summary>
    static object? ListenerOwner(object? target)
    {
        while (target != null && target.GetType().Name.StartsWith('<'))
        {
            object? outer = null;
            foreach (var f in target.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                if (f.Name.EndsWith("__this", StringComparison.Ordinal) || f.Name.Contains("__locals", StringComparison.Ordinal)) outer = f.GetValue(target);
            target = outer;
        }
        return target;
    }
}
