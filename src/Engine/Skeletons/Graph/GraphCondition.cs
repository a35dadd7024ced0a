namespace Wickward.Engine;

/// <summary>When a way is open: groups of tests, of which one whole group must hold.</summary>
sealed class GraphCondition
{
    public const string End = "end", Time = "time";
    /// <summary>Number of values that an animator adds behind its parameters: <see cref="End"/> and <see cref="Time"/>.</summary>
    public const int Own = 2;
    static readonly string[] s_signs = ["!=", "<=", ">=", "=", "<", ">"];

    readonly Test[][] m_groups;

    GraphCondition(Test[][] groups) => m_groups = groups;

    /// <summary>True when a trigger is among the tests; only then may a way lead from a state to itself.</summary>
    public bool HasTrigger { get; private init; }

    public bool Holds(float[] values)
    {
        foreach (var group in m_groups)
        {
            var holds = true;
            foreach (var test in group) holds &= test.Holds(values[test.Value]);
            if (holds) return true;
        }
        return false;
    }

    public static GraphCondition Parse(string text, GraphParameter[] parameters)
    {
        var trigger = false;
        var groups = text.Split('|').Select(group => group.Split('&').Select(part =>
        {
            var test = ParseTest(part.Trim(), parameters);
            trigger |= test.Value < parameters.Length && parameters[test.Value].Kind == GraphParameterKind.Trigger;
            return test;
        }).ToArray()).ToArray();
        return new(groups) { HasTrigger = trigger };
    }

    static Test ParseTest(string text, GraphParameter[] parameters)
    {
        if (text == "") throw new FormatException("a condition is empty");
        foreach (var sign in s_signs)
        {
            var at = text.IndexOf(sign, StringComparison.Ordinal);
            if (at <= 0) continue;
            var (name, number) = (text[..at].Trim(), text[(at + sign.Length)..].Trim());
            var compared = Find(name, parameters, number: true);
            if (!float.TryParse(number, out var limit)) throw new FormatException($"'{text}': '{number}' is no number");
            return new(compared, sign, limit);
        }
        var not = text[0] == '!';
        return new(Find(text.TrimStart('!').Trim(), parameters, number: false), not ? "=" : "!=", 0);
    }

    static int Find(string name, GraphParameter[] parameters, bool number)
    {
        if (name == End && !number) return parameters.Length;
        if (name == Time && number) return parameters.Length + 1;
        var found = Array.FindIndex(parameters, p => p.Name == name);
        if (found < 0) throw new FormatException($"no parameter '{name}'{Spelling.Hint(name, parameters.Select(p => p.Name).Append(End).Append(Time))}");
        var isNumber = parameters[found].Kind is GraphParameterKind.Int or GraphParameterKind.Float;
        if (isNumber == number) return found;
        throw new FormatException(number ? $"'{name}' is a {parameters[found].Kind.ToString().ToLowerInvariant()}: write '{name}' or '!{name}'" : $"'{name}' is a number: compare it, as in '{name} > 0'");
    }

    readonly record struct Test(int Value, string Sign, float Limit)
    {
        public bool Holds(float value) => Sign switch
        {
            "=" => value == Limit,
            "!=" => value != Limit,
            "<" => value < Limit,
            ">" => value > Limit,
            "<=" => value <= Limit,
            _ => value >= Limit,
        };
    }
}
