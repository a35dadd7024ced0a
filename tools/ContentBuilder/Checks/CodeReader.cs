using System.Reflection;
using System.Reflection.Emit;

namespace Wickward.ContentBuilder;

/// <summary>
/// Finds in compiled code the texts that are passed as arguments (Scene.Instantiate("run-hud") gives "run-hud" for "template"),
/// and the fields that are written.
/// </summary>
sealed class CodeReader
{
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;
    static readonly Dictionary<short, OpCode> s_codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);
    static readonly string[] s_unknown = [];

    readonly MethodBase m_method;
    readonly byte[] m_code;
    readonly Action<ParameterInfo, string> m_found;
    readonly Action<FieldInfo> m_written;
    /// <summary>The evaluation stack; each entry lists the texts that it may hold.</summary>
    List<string[]> m_stack = [];
    /// <summary>Stacks at the targets of jumps.</summary>
    readonly Dictionary<int, List<string[]>> m_jumps = [];
    int m_at;

    CodeReader(MethodBase method, byte[] code, Action<ParameterInfo, string> found, Action<FieldInfo> written) =>
        (m_method, m_code, m_found, m_written) = (method, code, found, written);

    /// <summary>Reads all methods and reports every text with the parameter that takes it, and every field that is written.</summary>
    public static void Read(Assembly assembly, Action<MethodBase, ParameterInfo, string> found, Action<MethodBase, FieldInfo> written)
    {
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All)))
                if (method.GetMethodBody()?.GetILAsByteArray() is { } code) new CodeReader(method, code, (parameter, word) => found(method, parameter, word), field => written(method, field)).Run();
    }

    void Run()
    {
        while (m_at < m_code.Length)
        {
            if (m_jumps.TryGetValue(m_at, out var others)) Join(others);
            short value = m_code[m_at++];
            if (value == 0xFE) value = (short)(0xFE00 | m_code[m_at++]);
            Step(s_codes[value]);
        }
    }

    void Step(OpCode code)
    {
        var next = m_at + SizeOf(code.OperandType);
        if (code == OpCodes.Stfld) m_written(m_method.Module.ResolveField(BitConverter.ToInt32(m_code, m_at), TypeArguments, MethodArguments)!);
        switch (code.OperandType)
        {
            case OperandType.InlineString: m_stack.Add([m_method.Module.ResolveString(BitConverter.ToInt32(m_code, m_at))]); break;
            case OperandType.InlineMethod when code.FlowControl == FlowControl.Call: Call(Callee(), code == OpCodes.Newobj); break;
            case OperandType.InlineSwitch:
                Take(1);
                for (var i = next - 4 * BitConverter.ToInt32(m_code, m_at); i < next; i += 4) Jump(next + BitConverter.ToInt32(m_code, i));
                break;
            default:
                if (code == OpCodes.Dup) m_stack.Add(m_stack.Count > 0 ? m_stack[^1] : s_unknown);
                else
                {
                    Take(Count(code.StackBehaviourPop));
                    for (var i = Count(code.StackBehaviourPush); i > 0; i--) m_stack.Add(s_unknown);
                }
                if (code.OperandType == OperandType.ShortInlineBrTarget) Jump(next + (sbyte)m_code[m_at]);
                else if (code.OperandType == OperandType.InlineBrTarget) Jump(next + BitConverter.ToInt32(m_code, m_at));
                break;
        }
        if (code.FlowControl is FlowControl.Branch or FlowControl.Return or FlowControl.Throw) m_stack = [];
        m_at = next;
    }

    int SizeOf(OperandType type) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(m_code, m_at),
        _ => 4,
    };

    static int Count(StackBehaviour behaviour) => behaviour switch
    {
        StackBehaviour.Pop0 or StackBehaviour.Push0 or StackBehaviour.Varpop or StackBehaviour.Varpush => 0,
        StackBehaviour.Pop1_pop1 or StackBehaviour.Popi_pop1 or StackBehaviour.Popi_popi or StackBehaviour.Popi_popi8 or StackBehaviour.Popi_popr4 or StackBehaviour.Popi_popr8
            or StackBehaviour.Popref_pop1 or StackBehaviour.Popref_popi or StackBehaviour.Push1_push1 => 2,
        StackBehaviour.Popi_popi_popi or StackBehaviour.Popref_popi_popi or StackBehaviour.Popref_popi_popi8 or StackBehaviour.Popref_popi_popr4
            or StackBehaviour.Popref_popi_popr8 or StackBehaviour.Popref_popi_popref or StackBehaviour.Popref_popi_pop1 => 3,
        _ => 1,
    };

    Type[]? TypeArguments => m_method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
    Type[]? MethodArguments => m_method.IsGenericMethod ? m_method.GetGenericArguments() : null;
    MethodBase Callee() => m_method.Module.ResolveMethod(BitConverter.ToInt32(m_code, m_at), TypeArguments, MethodArguments)!;

    void Call(MethodBase callee, bool makes)
    {
        var parameters = callee.GetParameters();
        var first = m_stack.Count - parameters.Length;
        for (var i = 0; i < parameters.Length; i++)
            if (first + i >= 0) foreach (var word in m_stack[first + i]) m_found(parameters[i], word);
        Take(parameters.Length + (callee.IsStatic || makes ? 0 : 1));
        if (makes || callee is MethodInfo method && method.ReturnType != typeof(void)) m_stack.Add(s_unknown);
    }

    void Take(int count) => m_stack.RemoveRange(Math.Max(m_stack.Count - count, 0), Math.Min(count, m_stack.Count));

    void Jump(int to)
    {
        if (to >= m_at) m_jumps.TryAdd(to, [.. m_stack]);
    }

    /// <summary>Merges the stack of a jump with the current one: after c ? "a" : "b" an entry may hold either text.</summary>
    void Join(List<string[]> others)
    {
        if (m_stack.Count == 0) m_stack = [.. others];
        for (var i = 0; i < Math.Min(m_stack.Count, others.Count); i++)
            if (m_stack[i] != others[i]) m_stack[i] = [.. m_stack[i].Union(others[i])];
    }
}
