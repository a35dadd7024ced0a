using System.Numerics;

namespace Wickward.Engine;

/// <summary>Orders that are carried out one after the other on one target.</summary>
class CommandList
{
    public DrawCommand[] Commands = new DrawCommand[64];
    public int CommandCount;

    public ref DrawCommand Add(in DrawCommand command)
    {
        if (CommandCount == Commands.Length) Array.Resize(ref Commands, CommandCount * 2);
        Commands[CommandCount] = command;
        return ref Commands[CommandCount++];
    }

    public ReadOnlySpan<DrawCommand> All => Commands.AsSpan(0, CommandCount);
}

/// <summary>Everything of one frame: corners and orders in the order of drawing. Kept and filled anew each frame.</summary>
sealed class DrawList : CommandList
{
    public Vertex[] Vertices = new Vertex[4 * 1024];
    public int VertexCount;

    /// <summary>Groups that fade or are masked; drawn apart, before the window.</summary>
    public readonly List<GroupPass> Passes = [];
    public int PassCount;

    /// <summary>Index below which commands take no more corners: a group has begun after them.</summary>
    int m_closed;

    public void Clear() => VertexCount = CommandCount = PassCount = m_closed = 0;

    /// <summary>Keeps what follows out of the commands so far, so that it can be moved apart; gives the index of the next command.</summary>
    public int Close() => m_closed = CommandCount;

    /// <summary>Room for this many corners, drawn with the texture; joins the command before when it can.</summary>
    public Span<Vertex> Take(int corners, uint texture, DrawProgram program)
    {
        if (CommandCount <= m_closed || !Joins(Commands[CommandCount - 1], texture, program))
            Add(new() { Kind = DrawKind.Quads, Program = program, First = VertexCount });
        else if (program > Commands[CommandCount - 1].Program) Commands[CommandCount - 1].Program = program;
        return Extend(corners, texture);
    }

    /// <summary>More corners for the last command.</summary>
    public Span<Vertex> Extend(int corners, uint texture)
    {
        ref var command = ref Commands[CommandCount - 1];
        // Plain colours need no texture, so the command takes that of the next picture.
        if (texture != 0) command.Texture = texture;
        command.Count += corners;
        if (VertexCount + corners > Vertices.Length) Array.Resize(ref Vertices, Math.Max(Vertices.Length * 2, VertexCount + corners));
        VertexCount += corners;
        return Vertices.AsSpan(VertexCount - corners, corners);
    }

    bool Joins(in DrawCommand last, uint texture, DrawProgram program) =>
        last.Kind == DrawKind.Quads && (last.Program == program && program != DrawProgram.Group || last.Program <= DrawProgram.Sprite && program <= DrawProgram.Sprite)
        && (last.Texture == texture || texture == 0 || last.Texture == 0) && last.First + last.Count == VertexCount;

    /// <summary>
    /// Takes the commands from <paramref name="first"/> on out of the list and puts them into a pass of their own, where the box
    /// has found a free place. The command that shows the result is to be added by the caller.
    /// </summary>
    public DrawCommand MoveApart(int first, ClipRect box, int level, int width, int height)
    {
        var index = FindPass(level, box, width, height, out var x, out var y);
        var pass = Passes[index];
        var (moveX, moveY) = (x - box.Left, y - box.Top);
        var move = new Vector2(moveX, moveY);
        pass.Add(new() { Kind = DrawKind.Clip, Clip = box.Moved(moveX, moveY) });
        foreach (var found in Commands.AsSpan(first, CommandCount - first))
        {
            var command = found;
            if (command.Kind == DrawKind.Clip) command.Clip = command.Clip.Cut(box).Moved(moveX, moveY);
            command.MoveX -= moveX;
            command.MoveY -= moveY;
            pass.Add(command);
            // Corners of groups inside this one lie between them and have moved to their own place already.
            foreach (ref var vertex in Vertices.AsSpan(command.First, command.Count)) vertex.Place += move;
        }
        CommandCount = first;
        return new() { Kind = DrawKind.Quads, Program = DrawProgram.Group, First = VertexCount, Pass = index, MoveX = moveX, MoveY = moveY };
    }

    /// <summary>Box around all that the commands from <paramref name="first"/> on draw.</summary>
    public ClipRect BoxOf(int first)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (ref readonly var command in Commands.AsSpan(first, CommandCount - first))
        {
            foreach (ref readonly var vertex in Vertices.AsSpan(command.First, command.Count))
            {
                min = Vector2.Min(min, vertex.Place);
                max = Vector2.Max(max, vertex.Place);
            }
        }
        return max.X < min.X ? default : ClipRect.Around(min, max);
    }

    int FindPass(int level, ClipRect box, int width, int height, out int x, out int y)
    {
        for (var i = 0; i < PassCount; i++)
            if (Passes[i].Level == level && Passes[i].Place(box, width, height, out x, out y)) return i;
        if (PassCount == Passes.Count) Passes.Add(new GroupPass());
        Passes[PassCount].Begin(level);
        Passes[PassCount].Place(box, width, height, out x, out y);
        return PassCount++;
    }
}
