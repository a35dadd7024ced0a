using System.Xml;
using System.Xml.Linq;

namespace Wickward.ContentBuilder;

/// <summary>Kinds of drawings: the parts of one are parts of a puppet, or pictures of their own.</summary>
enum ArtKind { Puppet, Props, Icons, Tiles, Background }

/// <summary>A drawing under content/. Its folder decides its kind and with which others it is loaded.</summary>
sealed class ArtFile
{
    public const string ClipEnding = ".clips.json";

    readonly Lazy<XElement> m_root;

    public ArtFile(Build build, string path)
    {
        Path = path;
        Place = build.Name(path);
        Name = System.IO.Path.GetFileNameWithoutExtension(path);
        Bytes = File.ReadAllBytes(path);
        var folder = System.IO.Path.GetFileName(System.IO.Path.GetDirectoryName(path)!);
        Kind = folder switch
        {
            "icons" => ArtKind.Icons,
            "tiles" => ArtKind.Tiles,
            "backgrounds" => ArtKind.Background,
            "props" or "effects" or "ui" => ArtKind.Props,
            _ => ArtKind.Puppet,
        };
        var clips = System.IO.Path.ChangeExtension(path, ClipEnding);
        if (Kind == ArtKind.Puppet && File.Exists(clips)) Clips = File.ReadAllBytes(clips);
        m_root = new(() =>
        {
            try { return XElement.Load(new MemoryStream(Bytes)); }
            catch (XmlException e)
            {
                build.Error(path, "", e.Message);
                throw new ContentException();
            }
        });
    }

    public string Path { get; }
    /// <summary>Path below content/, with forward slashes.</summary>
    public string Place { get; }
    public string Name { get; }
    public byte[] Bytes { get; }
    public ArtKind Kind { get; }
    /// <summary>The clips of a puppet, from the file of the same name beside it; null when there is none.</summary>
    public byte[]? Clips { get; }
    public XElement Root => m_root.Value;

    /// <summary>Files that hold further skins of this puppet.</summary>
    public string[] MoreSkins => ((string?)Root.Attribute("data-skins") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
    /// <summary>True when the file holds only skins for another puppet.</summary>
    public bool OnlySkins => Kind == ArtKind.Puppet && Groups.Any() && Groups.All(g => g.Attribute("data-skin") != null);
    public IEnumerable<XElement> Groups => Root.Elements().Where(e => e.Name.LocalName == "g");
}
