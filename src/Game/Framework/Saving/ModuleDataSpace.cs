namespace Wickward.Game;

/// <summary>Signs that separate the parts of saved texts. Nothing is escaped, so free texts must not hold them: see <see cref="Clean"/>.</summary>
public static class ModuleDataSpace
{
    /// <summary>Between the items of a list, set or dictionary, and between the key and the value of such an item.</summary>
    public const string DIC = "&", KEY_VALUE = "=";
    /// <summary>Like the two above, but inside the text of a single record.</summary>
    public const string DIC_CHILD = "~", KEY_VALUE_CHILD = ":";
    /// <summary>Between the groups of a record's values, and between its plain values.</summary>
    public const string DIC_VALUE = ";", VALUE_VALUE = ",";

    /// <summary>Removes all signs from a free text, such as a name, that would break the record it is saved in.</summary>
    public static string Clean(string text) => string.Concat(text.Split('&', '=', '~', ':', ';', ','));
}
