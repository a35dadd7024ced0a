namespace Wickward.Engine;

/// <summary>Finds the copy of each object and component while a subtree is copied.</summary>
readonly struct Twins(int run, List<object> copies)
{
    /// <summary>The copy of this object or component, or itself when it is outside of the copied subtree.</summary>
    public object Of(object original) => original switch
    {
        SceneObject o when o.Twin.Run == run => copies[o.Twin.At],
        Component c when c.Twin.Run == run => copies[c.Twin.At],
        _ => original,
    };

    public bool Has(object original) => original switch
    {
        SceneObject o => o.Twin.Run == run,
        Component c => c.Twin.Run == run,
        _ => false,
    };

    public void Add(SceneObject original, SceneObject copy)
    {
        original.Twin = (run, copies.Count);
        copies.Add(copy);
    }

    public void Add(Component original, Component copy)
    {
        original.Twin = (run, copies.Count);
        copies.Add(copy);
    }
}
