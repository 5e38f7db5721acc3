/*
 * Covers the sheet format: quoted cells, notes, ranges of rows, formulas in braces and named
 * series, together with the faults and warnings they raise. Most tests go through Read, which
 * turns each row into one string; those for warnings parse the sheet themselves.
 */
namespace Tovik.Tests.Tables;

public class SheetTests
{
    /// <summary>
    /// Cells are joined by bars, so an empty last cell shows as a bar at the end and spaces inside
    /// a cell stay visible.
    /// </summary>
    private static string[] Read(string text)
    {
        var sheet = Sheet.Parse("x.csv", text);
        return [.. sheet.Rows.Select(row => string.Join('|', Enumerable.Range(0, row.Count).Select(row.Text)))];
    }

    [Theory]
    [InlineData("1,a,2", "1|a|2")]
    [InlineData("1,\"1,5/2,10\",2", "1|1,5/2,10|2")]
    [InlineData("1,\"say \"\"hi\"\"\",", "1|say \"hi\"|")]
    [InlineData("1,\"two\nlines\"", "1|two\nlines")]
    [InlineData("1, a ,\r\n", "1| a |")]
    public void A_line_is_split_into_its_cells(string line, string cells) => Assert.Equal([cells], Read("id,a,b\n" + line));

    [Fact]
    public void Notes_and_empty_lines_are_no_rows() =>
        Assert.Equal(["1|a", "2|b"], Read("\uFEFF# note\nid,name\r\n\r\n# more, \"notes\n1,a\n\n2,b\n"));

    /// <summary>
    /// The row 2..3 becomes two rows, with n as 2 and then 3. Halves round to the even number:
    /// 50*1.5^2 = 112.5 gives 112, and 2.5 gives 2. The power binds before the minus, so -n^2 is
    /// -4. Text outside the braces is kept as it is.
    /// </summary>
    [Theory]
    [InlineData("{n*2+1}", "5 7")]
    [InlineData("{round(50*1.5^(n-1))}", "75 112")]
    [InlineData("{round(2.5)}", "2 2")]
    [InlineData("{-n^2}", "-4 -9")]
    [InlineData("{min(n,2.5) / 2}", "1 1.25")]
    [InlineData("1,{n}/2,{max(n,floor(7/3),ceil(2.1))}", "1,2/2,3 1,3/2,3")]
    [InlineData("plain", "plain plain")]
    public void A_range_stands_for_many_rows(string cell, string cells) =>
        Assert.Equal(cells.Split(' ').Select((text, i) => $"{i + 2}|{text}"), Read($"id,a\n2..3,\"{cell}\""));

    /// <summary>
    /// A series is counted from 1 by n: row 2 takes 30 and row 3 takes 90, each doubled. The empty
    /// cells behind the numbers are ignored, and the series itself makes no row.
    /// </summary>
    [Fact]
    public void A_series_has_a_number_for_each_row_of_a_range() =>
        Assert.Equal(["2|60", "3|180"], Read("id,a\n=price,10,30,90,,\n2..3,{2*price}"));

    [Fact]
    public void A_stray_comma_is_reported() =>
        Assert.Equal(["x.csv(3): there are 3 cells below 2 columns"], Sheet.Parse("x.csv", "id,a\n1,2\n2,1,5").Warnings);

    /// <summary>
    /// The end is a limit and need not be hit: after 7 the next would be 10, which is beyond 9.
    /// </summary>
    [Fact]
    public void A_range_may_leave_out_numbers() => Assert.Equal(["1|1", "4|16", "7|49"], Read("id,a\n1..9 step 3,{n*n}"));

    /// <summary>
    /// Lines count from the heading as 1. Formulas fail at the row that uses them: 1/(n-1) divides
    /// by zero at n = 1, and a series of one number has none for n = 2.
    /// </summary>
    [Theory]
    [InlineData("1,\"open", "x.csv(2): a quoted cell is not closed")]
    [InlineData("1..2,{n+}", "x.csv(2): {n+}: a number is missing")]
    [InlineData("1..2,{grow(n)}", "x.csv(2): {grow(n)}: \"grow\" is no function")]
    [InlineData("1..2,{1/(n-1)}", "x.csv(2): {1/(n-1)}: the result is no number")]
    [InlineData("1..x,0", "x.csv(2): 1..x: The input string 'x' was not in a correct format.")]
    [InlineData("=price,10\n1..2,{price}", "x.csv(3): {price}: \"price\" has no number 2")]
    [InlineData("=price,ten", "x.csv(2): =price: \"ten\" is no number")]
    [InlineData("2..1,0", "x.csv(2): the range 2..1 has no end")]
    public void A_broken_line_is_named(string line, string message) =>
        Assert.Equal(message, Assert.Throws<SheetException>(() => Read("id,a\n" + line)).Message);
}
