namespace Wickward.Game.Tests;

/// <summary>Texts in which progress is saved: read as they were written, and a damaged piece costs itself only.</summary>
public sealed class SavedTextTests : GameWorld
{
    public SavedTextTests() => Store.Open(null);

    const string K = "key";

    static readonly Dictionary<string, Func<object>> s_readers = new()
    {
        ["ints"] = () => ModuleDataUtils.GetListWithConverter<int>(K),
        ["texts"] = () => ModuleDataUtils.GetListWithConverter<string>(K),
        ["set"] = () => ModuleDataUtils.GetHashSetWithConverter<int>(K),
        ["flags"] = () => ModuleDataUtils.GetDicWithConverter<int, bool>(K),
        ["named"] = () => ModuleDataUtils.GetDicWithConverter<string, string>(K),
        ["one"] = () => ModuleDataUtils.GetDataWithConverter<int>(K, "7"),
        ["old-ints"] = () => KeyValueHelper.GetList<int>(K),
        ["old-bank"] = () => KeyValueHelper.GetDictionary<int, int>(K),
        ["old-names"] = () => KeyValueExtension.GetDictionary(K),
        ["old-lists"] = () => KeyValueExtension.GetDictionaryValueListInt(K).Select(p => $"{p.Key}:{string.Join('-', p.Value)}"),
        ["old-pairs"] = () => KeyValueExtension.GetTupleList(K),
        ["old-groups"] = () => KeyValueExtension.GetTupleForAutoGen(K).Select(g => $"{g.Item1}|{string.Join(' ', g.Item2)}"),
    };

    [Theory]
    [InlineData("ints", null, "")]
    [InlineData("ints", "", "")]
    [InlineData("ints", "5", "5")]
    [InlineData("ints", "3&-1&3", "3 -1 3")]
    [InlineData("ints", "3&&4", "mended 3 4")]
    [InlineData("ints", "3&99999999999", "mended 3")]
    [InlineData("texts", "a&&b", "a  b")]
    [InlineData("set", "4&4&5", "4 5")]
    [InlineData("flags", "1=True&4=FALSE&1=False", "[1, True] [4, False]")]
    [InlineData("flags", "1=True&4", "mended [1, True]")]
    [InlineData("flags", "1=maybe", "damaged")]
    [InlineData("named", "k=v=w", "[k, v]")]
    [InlineData("one", null, "7")]
    [InlineData("one", "x", "damaged 7")]
    [InlineData("old-ints", "1,,2", "1")]
    [InlineData("old-bank", "0:120;1:5;0:9", "[0, 120] [1, 5]")]
    [InlineData("old-bank", "0:120;1", "mended [0, 120]")]
    [InlineData("old-names", "a:3;a:4", "mended [a, 3]")]
    [InlineData("old-lists", "a:1-2;b:", "a:1-2 b:")]
    [InlineData("old-pairs", "a:2;a:2", "(a, 2) (a, 2)")]
    [InlineData("old-groups", "1|a:2;b:3;/2|", "1|(a, 2) (b, 3) 2|")]
    [InlineData("old-groups", "1;a:2", "damaged")]
    public void IsReadOrSetAside(string reader, string? stored, string expected)
    {
        if (stored != null) Store.SetText(K, stored);
        var read = s_readers[reader]();
        var text = read is System.Collections.IEnumerable many ? string.Join(' ', many.Cast<object>()) : $"{read}";
        // What can still be read of a text stays where it is; the rest is kept elsewhere.
        if (expected.Split(' ') is [("damaged" or "mended") and var state, ..])
        {
            ExpectedErrors = 1;
            expected = expected[state.Length..].TrimStart();
            Assert.Equal((stored, state == "mended"), (Store.GetText("key.bad"), Store.Has(K)));
        }
        Assert.Equal(expected, text);
    }

    [Fact]
    public void IsWrittenAsItIsRead()
    {
        ModuleDataUtils.SetListWithConverter(K, [3, -1, 12]);
        Assert.Equal("3&-1&12", Store.GetText(K));
        ModuleDataUtils.SetDicWithConverter(K, new Dictionary<int, bool> { [1] = true, [4] = false });
        Assert.Equal("1=True&4=False", Store.GetText(K));
        ModuleDataUtils.SetListWithConverter<string>(K, []);
        Assert.True(Store.Has(K) && Store.GetText(K) == "");
        KeyValueHelper.SetDictionary(K, new Dictionary<int, int> { [0] = 120, [3] = 0 });
        Assert.Equal("0:120;3:0", Store.GetText(K));
        KeyValueExtension.SetTupleForAutoGen(K, [(1, [("a", 2), ("b", 3)]), (2, [("c", 4)])]);
        Assert.Equal("1|a:2;b:3;/2|c:4;", Store.GetText(K));
        // A name with a sign of the format loses the sign, not the list.
        ExpectedErrors = 1;
        ModuleDataUtils.SetListWithConverter(K, ["Rook & Son", "Mild"]);
        Assert.Equal(["Rook  Son", "Mild"], ModuleDataUtils.GetListWithConverter<string>(K));
    }
}
