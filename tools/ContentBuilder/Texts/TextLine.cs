namespace Wickward.ContentBuilder;

/// <summary>A text as it was written, checked for its places to fill in and its tags.</summary>
sealed class TextLine
{
    static readonly string[] s_tags = ["color", "size", "voffset", "b", "sprite", "br"];

    public string File { get; }
    public string Text { get; }
    /// <summary>The places to fill in, in the order of their numbers: "{0} {1}".</summary>
    public string Places { get; }
    public string? Fault { get; }

    public TextLine(string file, string text)
    {
        File = file;
        Text = text;
        var places = new SortedSet<int>();
        Fault = FindPlaces(text, places) ?? FindTags(text);
        Places = string.Join(' ', places.Select(place => $"{{{place}}}"));
        if (Fault == null && places.Count > 0 && places.Max != places.Count - 1) Fault = $"fills in {Places}: the numbers must start at 0 and leave none out";
    }

    public static bool IsKey(string key) => key != "" && key.All(letter => char.IsAsciiLetterLower(letter) || char.IsAsciiDigit(letter) || letter == '-');

    static string? FindPlaces(string text, SortedSet<int> places)
    {
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] is not ('{' or '}')) continue;
            if (i + 1 < text.Length && text[i + 1] == text[i]) { i++; continue; }
            var end = text.IndexOf('}', i);
            if (text[i] == '}' || end < 0) return $"the bracket at letter {i + 1} has no partner (write it twice to show it)";
            if (!int.TryParse(text[(i + 1)..end].Split(':', ',')[0], out var place)) return $"'{text[i..(end + 1)]}' is no number to fill in";
            places.Add(place);
            i = end;
        }
        return null;
    }

    static string? FindTags(string text)
    {
        var open = new Stack<string>();
        for (var i = text.IndexOf('<'); i >= 0; i = text.IndexOf('<', i + 1))
        {
            var end = text.IndexOf('>', i);
            if (end < 0) return "a '<' without '>'";
            var tag = text[(i + 1)..end];
            var name = tag.TrimStart('/').Split('=', ' ')[0];
            if (!s_tags.Contains(name)) return $"unknown tag <{tag}>{Engine.Spelling.Hint(name, s_tags)}";
            if (name is "sprite" or "br") continue;
            if (!tag.StartsWith('/')) open.Push(name);
            else if (!open.TryPop(out var last) || last != name) return $"<{tag}> closes what is not open";
        }
        return open.Count > 0 ? $"<{open.Peek()}> is never closed" : null;
    }
}
