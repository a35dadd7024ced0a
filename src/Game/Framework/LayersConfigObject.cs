namespace Wickward.Game;

/// <summary>Names of the physics layers, and which of them meet.</summary>
public sealed class LayersConfigObject : ConfigObject
{
    public List<string> names = [];
    public Dictionary<string, List<string>> solid = [];
    public Dictionary<string, List<string>> touch = [];

    public void Apply() => Physics.SetLayers(table =>
    {
        for (var i = 0; i < names.Count; i++) table.Name(i, names[i]);
        foreach (var (layer, others) in solid)
            foreach (var other in others) table.Solid(Number(layer), Number(other));
        foreach (var (layer, others) in touch)
            foreach (var other in others) table.Touch(Number(layer), Number(other));
    });

    int Number(string name) => names.IndexOf(name) is >= 0 and var number ? number : throw new ArgumentException($"no layer '{name}'{Spelling.Hint(name, names)}");
}
