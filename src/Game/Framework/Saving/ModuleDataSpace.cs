namespace Wickward.Game;

/// <summary>The signs that part saved texts. Nothing is escaped, so free texts never hold one: see <see cref="Clean"/>.</summary>
public static class ModuleDataSpace
{
    /// <summary>Between the items of a stored list, set or dictionary, and between the key and the value of such an item.</summary>
    public const string DIC = "&", KEY_VALUE = "=";
    /// <summary>The same inside the text of one record.</summary>
    public const string DIC_CHILD = "~", KEY_VALUE_CHILD = ":";
    /// <summary>Between the groups of a record's values, and between its plain values.</summary>
    public const string DIC_VALUE = ";", VALUE_VALUE = ",";

    /// <summary>A free text (a name, say) without anything that would break the record it is saved in.</summary>
    public static string Clean(string text) => string.Concat(text.Split('&', '=', '~', ':', ';', ','));
}
