using System.Text;
using Raylib_cs;

namespace Wickward.Engine;

/// <summary>A program of the graphics card with the places of its values.</summary>
sealed unsafe class ShaderProgram
{
    public uint Id { get; }
    readonly int m_window;
    readonly Dictionary<string, int> m_places = [];

    public ShaderProgram(string corners, string pixels)
    {
        fixed (byte* vertex = Encoding.ASCII.GetBytes(corners + "\0"), fragment = Encoding.ASCII.GetBytes(pixels + "\0"))
            Id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        m_window = Value("window");
    }

    /// <summary>Place of a value. PERF: kept, because asking the card allocates, and every label needs one.</summary>
    int Value(string name)
    {
        if (m_places.TryGetValue(name, out var place)) return place;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0")) return m_places[name] = Rlgl.GetLocationUniform(Id, (sbyte*)text);
    }

    public void Use(int width, int height)
    {
        Rlgl.EnableShader(Id);
        var size = stackalloc float[2] { width, height };
        Rlgl.SetUniform(m_window, size, (int)ShaderUniformDataType.Vec2, 1);
    }

    /// <summary>Sets a value; only while the program is in use.</summary>
    public void Set(string name, float value) => Rlgl.SetUniform(Value(name), &value, (int)ShaderUniformDataType.Float, 1);
    public void Set(string name, float x, float y)
    {
        var value = stackalloc float[2] { x, y };
        Rlgl.SetUniform(Value(name), value, (int)ShaderUniformDataType.Vec2, 1);
    }
    public void SetSlot(string name, int slot) => Rlgl.SetUniform(Value(name), &slot, (int)ShaderUniformDataType.Int, 1);
}
