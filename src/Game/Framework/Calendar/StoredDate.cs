using System.Globalization;

namespace Wickward.Game;

/// <summary>
/// Dates of the player's own clock in the store. There are two forms, and each feature keeps to its own: a text that people can read,
/// and a number that still names the same moment when the player has travelled.
/// </summary>
static class StoredDate
{
    const string Form = "MM/dd/yyyy HH:mm:ss";

    /// <summary>A text that nobody can read is set aside.</summary>
    public static DateTime Read(string key, DateTime fallback) =>
        Store.GetText(key) is { Length: > 0 } text && StoredText.TryRead(key, text, Parse, out var date) ? date : fallback;

    public static void Write(string key, DateTime date) => Store.SetText(key, date.ToString(Form, CultureInfo.InvariantCulture));

    public static void WriteMoment(string key, DateTime date) =>
        Store.SetText(key, (date.Kind == DateTimeKind.Utc ? date.ToLocalTime() : DateTime.SpecifyKind(date, DateTimeKind.Local)).ToBinary().ToString(CultureInfo.InvariantCulture));

    static DateTime Parse(string text) => text.Contains('/') ? DateTime.ParseExact(text, Form, CultureInfo.InvariantCulture)
        : DateTime.FromBinary(long.Parse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture));
}
