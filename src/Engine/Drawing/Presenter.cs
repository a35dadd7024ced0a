using Raylib_cs;

namespace Wickward.Engine;

/// <summary>Hands a finished draw list to the graphics card: one upload, then one call for each change of texture.</summary>
sealed unsafe class Presenter
{
    /// <summary>Most quads in one buffer: indices have 16 bits.</summary>
    const int Quads = 16384;
    /// <summary>Sets of buffers that take turns, so that none is written while the card still reads it.</summary>
    const int Turns = 3;

    readonly List<(uint Array, uint Buffer)>[] m_chunks = [[], [], []];
    /// <summary>Targets of the passes, by index.</summary>
    readonly List<RenderTarget> m_targets = [];
    readonly ShaderProgram[] m_programs;
    readonly uint m_indices;
    int m_turn, m_width, m_height;

    /// <summary>Draw calls of the last frame.</summary>
    public int DrawCalls { get; private set; }

    struct RenderTarget
    {
        public uint Buffer, Texture;
    }

    public Presenter()
    {
        m_programs = [new(Shaders.Corners, Shaders.Plain), new(Shaders.Corners, Shaders.Sprite), new(Shaders.Corners, Shaders.Outlined), new(Shaders.Corners, Shaders.Text), new(Shaders.Corners, Shaders.Group)];
        m_programs[(int)DrawProgram.Group].Use(1, 1);
        m_programs[(int)DrawProgram.Group].SetSlot("drawn", 1);
        Rlgl.DisableShader();
        var indices = new ushort[Quads * 6];
        for (int quad = 0, i = 0; quad < Quads; quad++)
        {
            var first = quad * 4;
            foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 2, 3, 0]) indices[i++] = (ushort)(first + corner);
        }
        fixed (ushort* data = indices) m_indices = Rlgl.LoadVertexBufferElement(data, indices.Length * 2, false);
    }

    public void Show(DrawList list, int width, int height)
    {
        if (width != m_width || height != m_height) Resize(width, height);
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableScissorTest();
        Upload(list);
        DrawCalls = 0;
        for (var level = Deepest(list); level > 0; level--)
            for (var i = 0; i < list.PassCount; i++) if (list.Passes[i].Level == level) Show(list.Passes[i], i);
        if (list.PassCount > 0) Rlgl.DisableFramebuffer();
        Run(list.All);
        m_turn = (m_turn + 1) % Turns;
        Rlgl.DisableVertexArray();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    static int Deepest(DrawList list)
    {
        var deepest = 0;
        for (var i = 0; i < list.PassCount; i++) deepest = Math.Max(deepest, list.Passes[i].Level);
        return deepest;
    }

    void Show(GroupPass pass, int index)
    {
        while (index >= m_targets.Count) m_targets.Add(NewTarget());
        Rlgl.EnableFramebuffer(m_targets[index].Buffer);
        Scissor(new(0, 0, m_width, pass.UsedHeight));
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Run(pass.All);
    }

    void Run(ReadOnlySpan<DrawCommand> commands)
    {
        foreach (ref readonly var command in commands)
        {
            if (command.Kind == DrawKind.Clip) Scissor(command.Clip);
            else Draw(command);
        }
    }

    void Draw(in DrawCommand command)
    {
        var program = m_programs[(int)command.Program];
        program.Use(m_width, m_height);
        if (command.Program == DrawProgram.Text) program.Set("range", Fonts.Page.Range * Fonts.Page.PixelsPerSize);
        if (command.Program == DrawProgram.Group)
        {
            // The card counts its pixels from below.
            program.Set("move", command.MoveX, -command.MoveY);
            Rlgl.ActiveTextureSlot(1);
            Rlgl.EnableTexture(m_targets[command.Pass].Texture);
        }
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(command.Texture != 0 ? command.Texture : Rlgl.GetTextureIdDefault());
        for (int quad = command.First / 4, end = (command.First + command.Count) / 4; quad < end;)
        {
            var count = Math.Min(end - quad, Quads - quad % Quads);
            Rlgl.EnableVertexArray(m_chunks[m_turn][quad / Quads].Array);
            Rlgl.DrawVertexArrayElements(quad % Quads * 6, count * 6, null);
            DrawCalls++;
            quad += count;
        }
    }

    void Upload(DrawList list)
    {
        var chunks = m_chunks[m_turn];
        fixed (Vertex* vertices = list.Vertices)
        {
            for (int first = 0, chunk = 0; first < list.VertexCount; first += Quads * 4, chunk++)
            {
                if (chunk == chunks.Count) chunks.Add(NewChunk());
                var count = Math.Min(list.VertexCount - first, Quads * 4);
                Rlgl.UpdateVertexBuffer(chunks[chunk].Buffer, vertices + first, count * Vertex.Size, 0);
            }
        }
    }

    (uint, uint) NewChunk()
    {
        const int floats = 0x1406, bytes = 0x1401;
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var buffer = Rlgl.LoadVertexBuffer(null, Quads * 4 * Vertex.Size, true);
        Rlgl.SetVertexAttribute(0, 2, floats, false, Vertex.Size, 0);
        Rlgl.SetVertexAttribute(1, 2, floats, false, Vertex.Size, 8);
        for (var i = 0; i < 3; i++) Rlgl.SetVertexAttribute((uint)(2 + i), 4, bytes, true, Vertex.Size, 16 + i * 4);
        for (uint i = 0; i < 5; i++) Rlgl.EnableVertexAttribute(i);
        Rlgl.EnableVertexBufferElement(m_indices);
        Rlgl.DisableVertexArray();
        return (array, buffer);
    }

    void Scissor(ClipRect clip) =>
        Rlgl.Scissor(clip.Left, m_height - clip.Bottom, Math.Max(clip.Width, 0), Math.Max(clip.Height, 0));

    RenderTarget NewTarget()
    {
        var target = new RenderTarget
        {
            Buffer = Rlgl.LoadFramebuffer(),
            Texture = Rlgl.LoadTexture(null, m_width, m_height, PixelFormat.UncompressedR8G8B8A8, 1),
        };
        Rlgl.FramebufferAttach(target.Buffer, target.Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return target;
    }

    void Resize(int width, int height)
    {
        (m_width, m_height) = (width, height);
        foreach (var target in m_targets)
        {
            Rlgl.UnloadFramebuffer(target.Buffer);
            Rlgl.UnloadTexture(target.Texture);
        }
        m_targets.Clear();
    }
}
