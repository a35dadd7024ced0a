namespace Wickward.Engine;

/// <summary>The touches of one body, seen from its side.</summary>
readonly ref struct TouchList(Body body)
{
    public Enumerator GetEnumerator() => new(body);

    public ref struct Enumerator(Body body)
    {
        int _next = body.FirstTouch;

        public Touch Current { get; private set; }

        public bool MoveNext()
        {
            if (_next < 0) return false;
            Current = Contacts.Take(body, ref _next);
            return true;
        }
    }
}
