namespace Wickward.Engine;

/// <summary>The fields of a component that data filled, so that copies get them, too; in a template together with their values.</summary>
sealed class Filling
{
    public static readonly Filling None = new([], null);

    public Member[] Members { get; }
    /// <summary>Values of the fields, boxed once; only in templates.</summary>
    public object?[]? Values { get; }

    /// <summary>These fields without values, for the components of copies.</summary>
    public Filling Bare { get; }

    Filling(Member[] members, object?[]? values)
    {
        (Members, Values) = (members, values);
        Bare = values == null ? this : new(members, null);
    }

    public Filling With(Member member) => Array.IndexOf(Members, member) >= 0 ? this : new([.. Members, member], null);

    public Filling Keep(Component from) => new(Members, Array.ConvertAll(Members, m => m.Get(from)));
}
