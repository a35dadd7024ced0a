using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// Dates in the store, in the player's local time. Each feature keeps to one of two forms: a text that people can read, or a number that
/// names the same moment in all time zones.
/// </summary>
static class StoredDate
{
    const string Form = "MM/dd/yyyy HH:mm:ss";

    /// <summary>Reads a date in either form. A text that cannot be read is set aside, and the fallback counts.</summary>
    public static DateTime Read(string key, DateTime fallback) =>
        Store.GetText(key) is { Length: > 0 } text && StoredText.TryRead(key, text, Parse, out var date) ? date : fallback;

    /// <summary>Writes a date as a text that people can read.</summary>
    public static void Write(string key, DateTime date) => Store.SetText(key, date.ToString(Form, CultureInfo.InvariantCulture));

    /// <summary>Writes a date as a number that names the same moment in all time zones.</summary>
    public static void WriteMoment(string key, DateTime date) =>
        Store.SetText(key, (date.Kind == DateTimeKind.Utc ? date.ToLocalTime() : DateTime.SpecifyKind(date, DateTimeKind.Local)).ToBinary().ToString(CultureInfo.InvariantCulture));

    static DateTime Parse(string text) => text.Contains('/') ? DateTime.ParseExact(text, Form, CultureInfo.InvariantCulture)
        : DateTime.FromBinary(long.Parse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture));
}
