/*
 * Reflects over a type once and keeps, by data name, the members that data may set. Of hands out
 * the cached instance; its constructor walks from the type up through its base types and passes
 * each member that the filters accept to Add. All and Copied keep the order of that walk.
 */
using System.Reflection;

namespace Wickward.Engine;

/// <summary>The fields and properties of a type that data can fill, by their names in data: as in the code, but with a small first letter.</summary>
sealed class Members
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    static readonly Dictionary<Type, Members> s_types = [];

    readonly Dictionary<string, Member> m_byName = [];

    public Member[] All { get; }
    public Member[] Copied { get; }
    public IEnumerable<string> Names => m_byName.Keys;

    public Member? Find(string name) => m_byName.GetValueOrDefault(name);

    public static Members Of(Type type)
    {
        if (s_types.TryGetValue(type, out var found)) return found;
        return s_types[type] = new Members(type);
    }

    Members(Type type)
    {
        var all = new List<Member>();
        // DeclaredOnly makes each step see just its own level, which also brings in private fields
        // of base types that a single GetFields on the derived type would omit.
        for (var t = type; t != null && t != typeof(Component) && t != typeof(object) && t != typeof(ValueType); t = t.BaseType)
        {
            // Names that begin with '<' belong to the backing fields of auto-properties, which are
            // judged as properties below.
            foreach (var f in t.GetFields(Declared))
                if (!f.Name.StartsWith('<') && (f.IsPublic || !IsEngine(f)) && IsData(f, f.FieldType)) Add(new Member(f));
            foreach (var p in t.GetProperties(Declared))
                if (CanFill(p) && IsData(p, p.PropertyType)) Add(new Member(p));
        }
        All = [.. all];
        Copied = [.. all.Where(m => m.Copied)];

        void Add(Member member)
        {
            // The first member under a data name wins, so a derived one hides its base's, and a
            // field Speed or speed hides a property Speed.
            if (!m_byName.TryAdd(DataName(member.Name), member)) return;
            all.Add(member);
        }
    }

    public static string DataName(string name) => char.IsUpper(name[0]) ? char.ToLowerInvariant(name[0]) + name[1..] : name;

    static bool IsData(MemberInfo member, Type type) =>
        !type.IsAssignableTo(typeof(Delegate)) && !type.IsPointer && !type.IsByRef && !member.IsDefined(typeof(LiveAttribute), false);

    static bool CanFill(PropertyInfo p) =>
        p.GetMethod != null && p.GetIndexParameters().Length == 0 && p.SetMethod is { IsPublic: true };

    // Private fields of the engine are running state, which data does not set.
    static bool IsEngine(MemberInfo member) => member.DeclaringType!.Assembly == typeof(Component).Assembly;
}
