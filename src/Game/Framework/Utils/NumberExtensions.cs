using System.Globalization;

namespace Wickward.Game;

/// <summary>Large numbers as players read them: 12.5K, 1.23M.</summary>
public static class NumberExtensions
{
    const int FirstShortened = 10_000;

    public enum NumberSuffix { P, K, M }

    /// <summary>The number in short. Below 10000 it stays as it is; halves are rounded to even.</summary>
    public static string FormatNumber(this int numberToFormat, int decimalPlaces = 2, bool enableShowFullDecimalPlaces = false)
    {
        if (numberToFormat < FirstShortened) return numberToFormat.ToString(CultureInfo.InvariantCulture);
        var (suffix, divisor) = numberToFormat >= 1_000_000 ? (NumberSuffix.M, 1e6) : (NumberSuffix.K, 1e3);
        var number = Math.Round(numberToFormat / divisor, decimalPlaces, MidpointRounding.ToEven);
        return number.ToString(enableShowFullDecimalPlaces ? $"F{Math.Max(decimalPlaces, 0)}" : "G", ModuleStringUtils.Numbers) + suffix;
    }
}
