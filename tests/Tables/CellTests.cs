/*
 * Pins down how one table cell turns into a value, which cells are refused, and that the system's
 * number format has no say in it. Each case names a rule; Read wraps the cell in a tiny sheet,
 * parses it and applies that rule to the first column.
 */
using System.Globalization;

namespace Tovik.Tests.Tables;

public class CellTests
{
    /// <summary>
    /// Lists and awards are joined into one string, because an attribute can hold only constants
    /// and a string compares by content.
    /// </summary>
    private static readonly Dictionary<string, Func<Cells, object>> Rules = new()
    {
        ["integer"] = c => c.Int(0),
        ["decimal"] = c => c.Float(0),
        ["text"] = c => c.Text(0),
        ["percentage"] = c => c.Percent(0),
        ["flag"] = c => c.Flag(0),
        ["list"] = c => string.Join(';', c.Ints(0, '/')),
        ["list or 0"] = c => string.Join(';', c.IntsOrZero(0, '/')),
        ["decimals"] = c => string.Join(';', c.Floats(0, '/').Select(number => number.ToString(CultureInfo.InvariantCulture))),
        ["award"] = c => Write(c.Group<AwardClassInfo>(0)),
        ["awards"] = c => string.Join(';', c.Groups<AwardClassInfo>(0).Select(Write)),
        ["awards or 0"] = c => string.Join(';', c.GroupsOrZero<AwardClassInfo>(0).Select(Write)),
    };

    private static string Write(AwardClassInfo award) => $"{award.itemId}x{award.number}";

    /// <summary>
    /// The quotes keep commas inside the cell, so "1,5/2,10" stays one column; a cell with a quote
    /// of its own would break the sheet.
    /// </summary>
    private static object Read(string rule, string cell) =>
        Rules[rule](Sheet.Parse("x.csv", $"id\n\"{cell}\"").Rows[0]);

    /// <summary>
    /// Empty pieces between separators vanish, a third number in an award is ignored, and a lone 0
    /// means an empty list only under the "or 0" rules.
    /// </summary>
    [Theory]
    [InlineData("integer", " -12 ", -12)]
    [InlineData("decimal", "0.25", 0.25f)]
    [InlineData("text", " as it is ", " as it is ")]
    [InlineData("percentage", "150", 1.5f)]
    [InlineData("flag", "1", true)]
    [InlineData("flag", "2", false)]
    [InlineData("list", "/7//8/", "7;8")]
    [InlineData("list", "", "")]
    [InlineData("list", "0", "0")]
    [InlineData("list or 0", "0", "")]
    [InlineData("decimals", "0.05/1.5", "0.05;1.5")]
    [InlineData("award", "1,5,99", "1x5")]
    [InlineData("awards", "1,5/2,10", "1x5;2x10")]
    [InlineData("awards", "1,5/", "1x5")]
    [InlineData("awards or 0", "0", "")]
    public void A_cell_is_read_by_its_rule(string rule, string cell, object value) => Assert.Equal(value, Read(rule, cell));

    [Theory]
    [InlineData("integer", "")]
    [InlineData("integer", "1.5")]
    [InlineData("decimal", "0,25")]
    [InlineData("list", "1,2")]
    [InlineData("award", "1")]
    [InlineData("awards", "0")]
    public void A_cell_that_breaks_its_rule_is_refused(string rule, string cell) => Assert.ThrowsAny<Exception>(() => Read(rule, cell));

    [Fact]
    public void Numbers_do_not_follow_the_system()
    {
        using var world = new World();
        var own = CultureInfo.CurrentCulture;
        var german = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        // With the separators swapped, a parser that followed the system would take 0.05 for 5 and
        // 1.5 for 15.
        german.NumberFormat.NumberDecimalSeparator = ",";
        german.NumberFormat.NumberGroupSeparator = ".";
        CultureInfo.CurrentCulture = german;
        try
        {
            Assert.Equal("0.05;1.5", Read("decimals", "0.05/1.5"));
            Assert.Equal("45.7k", Common.ConvertIntToString(45678));
            // 999.999 is rounded to one decimal after the unit k is chosen, hence 1,000.0k.
            Assert.Equal("1,000.0k", Common.ConvertIntToString(999999));
            Assert.Equal("0.5", Sheet.Parse("x.csv", "id,a\n1..1,{n/2}").Rows[0].Text(1));
        }
        finally
        {
            CultureInfo.CurrentCulture = own;
        }
    }
}
