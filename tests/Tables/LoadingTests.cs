namespace Tovik.Tests.Tables;

public sealed class LoadingTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each has its own folder, which Dispose deletes.
    /// </summary>
    private readonly string content = Directory.CreateTempSubdirectory().FullName;

    public LoadingTests() => Directory.CreateDirectory(Path.Combine(content, "tables"));

    public void Dispose() => Directory.Delete(content, true);

    /// <summary>
    /// Files stay in the folder between calls within a test: a later call overwrites those it
    /// names, and a call without files reads what is already there.
    /// </summary>
    private ConfigTables Load(params (string File, string Text)[] files)
    {
        foreach (var (file, text) in files)
            File.WriteAllText(Path.Combine(content, file), text);
        var tables = new ConfigTables();
        tables.Load(content);
        return tables;
    }

    [Fact]
    public void A_table_is_filled_from_the_sheet_of_its_name()
    {
        var tables = Load(
            ("tables/VIPLevelConfig.csv", "level,exp,reward,gift,privilege\n1,5,,0,\"8,2\""),
            ("tables/SevenNewPayConfig.csv", "index,event,pay,gives\n1,3,401,\"1,5\""),
            ("texts.csv", "id,Chinese,English,TraditionalChinese,Korean,Vietnamese,Japanese\n7,中,two\\nlines,繁,한,việt,日"));
        Assert.Equal(5, tables.vipLevelConfig[1].f_exp);
        Assert.Equal(401, tables._SevenNewPayConfig[1].payId);
        Assert.Equal("two\nlines", tables._languageConfig.GetText(7, Enums.LanguageType.English));
        Assert.Equal("繁", tables._languageConfig.GetText(7, Enums.LanguageType.TraditionalChinese));
        // A table without a sheet stays empty and does not make loading fail.
        Assert.Empty(tables._itemConfig.lists);
    }

    [Theory]
    [InlineData("LevelConfig.csv", "level,exp,gives\n1,5,\n2,many,", "(3): exp \"many\": The input string 'many' was not in a correct format.")]
    [InlineData("LevelConfig.csv", "level,exp,gives\n1,5", "(2): gives: the cell is missing")]
    [InlineData("LevelConfig.csv", "level,exp,gives\n1,5,\"2,1/3\"", "(2): gives \"2,1/3\": a number is missing")]
    [InlineData("LevleConfig.csv", "level\n", ": there is no such table")]
    public void A_broken_sheet_is_named(string file, string text, string message)
    {
        var fault = Assert.Throws<SheetException>(() => Load(("tables/" + file, text)));
        Assert.Equal(Path.Combine(content, "tables", file) + message, fault.Message);
    }

    /// <summary>
    /// The rows of this sheet take the part of columns: row 103, the 104th, fills RelicsTransform,
    /// and without it the fault names column 104.
    /// </summary>
    [Fact]
    public void The_constants_need_all_their_rows()
    {
        static string Constants(int rows) => "row,name,note,value\n"
            + string.Concat(Enumerable.Range(0, rows).Select(row => $"{row},c{row},,\"{Value(row)}\"\n"));
        // The listed rows hold a pair of numbers, the others their own row number, which makes the
        // expected value of a constant easy to tell.
        static string Value(int row) => row is 22 or 23 or 51 or 52 or 53 or 56 or 77 or 81 ? "1,10" : row.ToString();

        Assert.Equal(103, Load(("tables/CommonConfig.csv", Constants(104))).GetCommonParam().RelicsTransform);
        var fault = Assert.Throws<SheetException>(() => Load(("tables/CommonConfig.csv", Constants(103))));
        Assert.EndsWith("CommonConfig.csv: column 104: the cell is missing", fault.Message);
        File.WriteAllText(Path.Combine(content, "tables/CommonConfig.csv"), Constants(104).Replace("\"99\"", "many"));
        Assert.EndsWith("CommonConfig.csv: line 101, 99 c99 \"many\": The input string 'many' was not in a correct format.",
            Assert.Throws<SheetException>(() => Load()).Message);
    }
}
