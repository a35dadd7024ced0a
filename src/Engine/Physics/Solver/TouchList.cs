/*
 * Lets foreach walk a body's touches as ref structs: the walk starts at FirstTouch, and
 * Contacts.Take returns each touch and moves the index on until it is negative.
 */
namespace Wickward.Engine;

/// <summary>The touches of one body, seen from its side.</summary>
readonly ref struct TouchList(Body body)
{
    public Enumerator GetEnumerator() => new(body);

    public ref struct Enumerator(Body body)
    {
        int m_next = body.FirstTouch;

        public Touch Current { get; private set; }

        public bool MoveNext()
        {
            if (m_next < 0) return false;
            Current = Contacts.Take(body, ref m_next);
            return true;
        }
    }
}
