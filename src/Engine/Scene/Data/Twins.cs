namespace Wickward.Engine;

/// <summary>Who became whom in one copying.</summary>
readonly struct Twins(int run, List<object> copies)
{
    /// <summary>Its copy, or the thing itself when it stands outside of what is copied.</summary>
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
