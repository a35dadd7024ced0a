namespace Wickward.Engine;

/// <summary>The fields of a component that data filled, so that copies get them, too; in a template with the values.</summary>
sealed class Filling
{
    public static readonly Filling None = new([], null);

    public Member[] Members { get; }
    /// <summary>Boxed once, for templates only.</summary>
    public object?[]? Values { get; }

    /// <summary>The same fields without the values: what a living copy remembers.</summary>
    public Filling Bare { get; }

    Filling(Member[] members, object?[]? values)
    {
        (Members, Values) = (members, values);
        Bare = values == null ? this : new(members, null);
    }

    public Filling With(Member member) => Array.IndexOf(Members, member) >= 0 ? this : new([.. Members, member], null);

    public Filling Keep(Component from) => new(Members, Array.ConvertAll(Members, m => m.Get(from)));
}
