namespace Wickward.Engine;

/// <summary>Lends lists for the time of a call, without allocating; a single static list would not do, since callbacks may nest.</summary>
public static class Scratch<T>
{
    static readonly Stack<List<T>> s_free = new();

    public static List<T> Take() => s_free.TryPop(out var list) ? list : [];

    public static void Give(List<T> list)
    {
        list.Clear();
        s_free.Push(list);
    }
}
