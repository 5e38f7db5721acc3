/*
 * Reads comma-separated text into Cells. Parse asks NextLine for one line after another; it skips
 * notes and blank lines and gathers the cells through NextCell and NextQuoted, which share the
 * position at and the count lineAt. The first line found is the heading, and each later one
 * becomes a series, a range of rows or a single row. A range is expanded at once, so its formulas
 * know just the series read before it.
 */
using System.Globalization;
using System.Text;

namespace Tovik.Tables;

/// <summary>A content file of rows: a heading that names the columns, then one row a line. Lines that start with # are notes.</summary>
public sealed class Sheet
{
    private readonly string text;
    private readonly StringBuilder quoted = new();
    private int at;
    private int lineAt = 1;

    public string Path { get; }
    public string[] Heading { get; private set; } = [];
    public List<Cells> Rows { get; } = [];

    /// <summary>What is odd in the rows but stops nothing.</summary>
    public List<string> Warnings { get; } = [];

    /// <summary>A line such as =price,10,30,90 is no row: it names a number for each n, for the formulas below it.</summary>
    internal Dictionary<string, double[]> Series { get; } = [];

    private Sheet(string path, string text)
    {
        Path = path;
        this.text = text;
    }

    public static Sheet Read(string path) => Parse(path, File.ReadAllText(path));

    /// <summary>Reads rows from a text; the path only names them in messages.</summary>
    public static Sheet Parse(string path, string text)
    {
        var sheet = new Sheet(path, text);
        // One list serves all lines, as NextLine clears it; heading and rows therefore get arrays
        // of their own.
        var cells = new List<string>();
        var headed = false;
        while (sheet.NextLine(cells, out var line))
        {
            if (!headed)
                sheet.Heading = [.. cells];
            else if (cells[0].StartsWith('='))
                sheet.AddSeries(line, cells);
            else if (sheet.FindRange(line, cells[0]) is { } range)
                range.Expand(sheet, line, cells);
            else
                sheet.Add(line, [.. cells]);
            headed = true;
        }
        return sheet;
    }

    /// <summary>One column as a row of its own, for sheets that hold one value a line.</summary>
    public Cells Turn(int column)
    {
        // Messages name a cell by its heading, so each heading here tells the old line and what
        // stood before the column.
        var turned = new Sheet(Path, "") { Heading = [.. Rows.Select(row => row.TitleBefore(column))] };
        return new Cells(turned, 0, 1, [.. Rows.Select(row => row.Read(cells => cells.Text(column)))]);
    }

    /// <summary>
    /// The name is the first cell without its =. Reading stops at the first empty cell, so numbers
    /// after a gap are left out. A second series of the same name replaces the first for the lines
    /// below it.
    /// </summary>
    private void AddSeries(int line, List<string> cells) => Series[cells[0][1..]] =
    [
        .. cells.Skip(1).TakeWhile(cell => cell.Length > 0).Select(cell => double.TryParse(cell, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new SheetException($"{Path}({line}): {cells[0]}: \"{cell}\" is no number")),
    ];

    /// <summary>
    /// Find knows neither file nor line, so its FormatException gets them here.
    /// </summary>
    private RowRange? FindRange(int line, string cell)
    {
        try
        {
            return RowRange.Find(cell);
        }
        catch (FormatException fault)
        {
            throw new SheetException($"{Path}({line}): {cell}: {fault.Message}", fault);
        }
    }

    /// <summary>
    /// Surplus cells are reported, but the row is kept. Rows.Count + 1 numbers the rows from 1,
    /// those of a range one by one.
    /// </summary>
    internal void Add(int line, string[] cells)
    {
        if (cells.Length > Heading.Length)
            Warnings.Add($"{Path}({line}): there are {cells.Length} cells below {Heading.Length} columns");
        Rows.Add(new Cells(this, line, Rows.Count + 1, cells));
    }

    /// <summary>
    /// False means the end of the text. Otherwise cells has at least one entry, which lets Parse
    /// look at cells[0].
    /// </summary>
    private bool NextLine(List<string> cells, out int line)
    {
        // A # counts here just as the bare first character: a line that opens with "#1" in quotes
        // is a row.
        while (at < text.Length && text[at] is '#' or '\n' or '\r' or '\uFEFF')
            SkipLine();
        cells.Clear();
        // Taken before the cells are read, since a quoted cell may run over several lines;
        // messages name the first of them.
        line = lineAt;
        if (at >= text.Length)
            return false;
        // The at++ steps over the comma or the line break. A comma at the very end of the text
        // still gives an empty last cell.
        do
            cells.Add(NextCell(line));
        while (at < text.Length && text[at++] == ',');
        lineAt++;
        return true;
    }

    private void SkipLine()
    {
        // The byte order mark is passed alone and counts as no line, because the heading may
        // follow right behind it.
        if (text[at] == '\uFEFF')
        {
            at++;
            return;
        }
        var end = text.IndexOf('\n', at);
        at = end < 0 ? text.Length : end + 1;
        lineAt++;
    }

    private string NextCell(int line)
    {
        if (at < text.Length && text[at] == '"')
            return NextQuoted(line);
        var length = text.AsSpan(at).IndexOfAny(',', '\n');
        if (length < 0)
            length = text.Length - at;
        var cell = text.AsSpan(at, length);
        at += length;
        // Where lines end in \r\n, the \r is still on the last cell.
        if (cell.EndsWith("\r"))
            cell = cell[..^1];
        return cell.ToString();
    }

    /// <summary>
    /// Starts with at on the opening quote. Commas and line breaks inside belong to the cell, and a
    /// doubled quote stands for one: "a""b" is read as a"b.
    /// </summary>
    private string NextQuoted(int line)
    {
        quoted.Clear();
        for (at++; at < text.Length; at++)
        {
            var letter = text[at];
            if (letter == '\n')
                lineAt++;
            if (letter != '"')
                quoted.Append(letter);
            else if (at + 1 < text.Length && text[at + 1] == '"')
                quoted.Append(text[at++]);
            else
            {
                at++;
                if (at < text.Length && text[at] == '\r')
                    at++;
                // After the closing quote only a comma, a line break or the end may follow; "a"b
                // leads to the exception below.
                if (at < text.Length && text[at] is not (',' or '\n'))
                    break;
                return quoted.ToString();
            }
        }
        throw new SheetException($"{Path}({line}): a quoted cell is not closed");
    }
}
