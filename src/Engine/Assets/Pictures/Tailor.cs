using System.Numerics;

namespace Wickward.Engine;

/// <summary>Puts skins on a figure, layer by layer, and finds the pictures for the mix.</summary>
sealed class Tailor(SkeletonData data)
{
    sealed class Worn
    {
        public int? Parent, CopyOf;
        public Vector2? At;
        public float? Z, Bend;
        public Vector3? Sole;
        public PartArea[] Areas = [];
        /// <summary>Index of the skin whose drawing is shown, -1 the figure's own; null while a copy shows its original.</summary>
        public int? DrawnBy;
    }

    readonly Worn?[] m_parts = new Worn?[data.Parts.Length];

    public Outfit Dress(List<SkinData> skins)
    {
        Add(data.m_base);
        var colours = -1;
        foreach (var skin in skins)
        {
            Add(skin);
            if (skin.Recolours) colours = skin.Index;
        }
        for (var i = 0; i < m_parts.Length; i++) if (m_parts[i]?.CopyOf is { } original) Copy(i, original);

        var setups = new PartSetup[m_parts.Length];
        var areas = new List<PartArea>();
        for (var i = 0; i < setups.Length; i++)
        {
            setups[i].Parent = -1;
            if (m_parts[i] is not { } part) continue;
            setups[i] = new()
            {
                Parent = part.Parent ?? -1,
                At = part.At ?? default,
                Z = part.Z ?? 0,
                Bend = part.Bend ?? 0,
                Sole = part.Sole ?? default,
                Picture = Picture(i, part.DrawnBy ?? -1, colours),
            };
            foreach (var area in part.Areas) areas.Add(area with { Part = i });
        }
        return new()
        {
            Skins = [.. skins.Select(s => s.Name)],
            Parts = setups,
            Areas = [.. areas],
            Hierarchy = Hierarchy(setups),
            DrawOrder = [.. Enumerable.Range(0, setups.Length).Where(i => setups[i].Picture != null).OrderBy(i => setups[i].Z)],
        };
    }

    void Add(SkinData skin)
    {
        foreach (var given in skin.Parts)
        {
            var part = m_parts[given.Part] ??= new();
            part.Parent = given.Parent ?? part.Parent;
            part.CopyOf = given.CopyOf ?? part.CopyOf;
            part.At = given.At ?? part.At;
            part.Z = given.Z ?? part.Z;
            part.Bend = given.Bend ?? part.Bend;
            part.Sole = given.Sole ?? part.Sole;
            part.DrawnBy = given.Draws ? skin.Index : null;
            // An area stays when a skin redraws the part without one.
            if (given.Areas.Length > 0) part.Areas = given.Areas;
        }
    }

    /// <summary>Fills what a copy leaves open from its original, and hangs it on the far limb.</summary>
    void Copy(int index, int original)
    {
        var (part, source) = (m_parts[index]!, m_parts[original] ?? new());
        part.Parent ??= source.Parent is { } parent ? Far(parent) : null;
        part.At ??= source.At;
        part.Z ??= source.Z;
        part.Bend ??= source.Bend;
        part.Sole ??= source.Sole;
        part.DrawnBy ??= source.DrawnBy;
        if (part.Areas.Length == 0) part.Areas = source.Areas;
    }

    int Far(int part)
    {
        var far = data.PartIndex(data.Parts[part].Replace("_front", "_back"));
        return far < 0 ? part : far;
    }

    SpriteFrame? Picture(int part, int drawnBy, int colours)
    {
        // Colours of the last skin that recolours, else those of the skin that drew the part, else the figure's own.
        var key = data.m_pictures.GetValueOrDefault(new((short)part, (short)drawnBy, (short)colours))
            ?? data.m_pictures.GetValueOrDefault(new((short)part, (short)drawnBy, (short)drawnBy))
            ?? data.m_pictures.GetValueOrDefault(new((short)part, (short)drawnBy, -1));
        return key == null ? null : Pictures.Get(key);
    }

    static int[] Hierarchy(PartSetup[] parts)
    {
        var order = new List<int>(parts.Length);
        var done = new bool[parts.Length];
        for (var i = 0; i < parts.Length; i++) Visit(i);
        return [.. order];

        void Visit(int part)
        {
            if (part < 0 || done[part]) return;
            done[part] = true;
            Visit(parts[part].Parent);
            order.Add(part);
        }
    }
}
