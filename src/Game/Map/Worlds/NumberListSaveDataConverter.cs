using System.Globalization;

namespace Wickward.Game;

/// <summary>Saves numbers as "2,3,8". Pieces that are no numbers become 0.</summary>
public sealed class NumberListSaveDataConverter : SaveDataConverter<NumberListSaveData>
{
    public override NumberListSaveData FromText(string text) => new(Read(text, 0));
    public override string ToText(NumberListSaveData data) => Write(data.numbers);

    public static List<int> Read(string text, int broken) => text == "" ? [] :
        [.. text.Split(ModuleDataSpace.VALUE_VALUE).Select(piece => int.TryParse(piece, CultureInfo.InvariantCulture, out var number) ? number : broken)];

    public static string Write(List<int> numbers) => string.Join(ModuleDataSpace.VALUE_VALUE, numbers.Select(static number => number.ToString(CultureInfo.InvariantCulture)));
}
