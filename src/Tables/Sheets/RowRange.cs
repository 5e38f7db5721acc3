/*
 * Turns one line that begins with a range into many rows. Sheet calls Find on the first cell and
 * then Expand, which has Formula work out the braces for each n and gives every finished row back
 * through Sheet.Add.
 */
using System.Globalization;
using System.Text;

namespace Tovik.Tables;

/// <summary>
/// A line whose first cell is a range such as 1..60 or 1..58 step 3 stands for that many rows; {…} in its other cells is
/// worked out for each, with n for the number in the first cell.
/// </summary>
internal readonly record struct RowRange(int First, int Last, int Step)
{
    /// <summary>
    /// Null means an ordinary row. In "1..58 step 3" dots is 1 and the parts are 1, 58 and 3; a
    /// part that is no whole number throws a FormatException.
    /// </summary>
    public static RowRange? Find(string cell)
    {
        var dots = cell.IndexOf("..", StringComparison.Ordinal);
        if (dots < 1)
            return null;
        var step = cell.IndexOf(" step ", dots, StringComparison.Ordinal);
        var last = step < 0 ? cell.Length : step;
        return new RowRange(Number(..dots), Number((dots + 2)..last), step < 0 ? 1 : Number((step + 6)..));

        int Number(Range part) => int.Parse(cell.AsSpan()[part], CultureInfo.InvariantCulture);
    }

    public void Expand(Sheet sheet, int line, List<string> cells)
    {
        // With a step of 0 the loop below would add rows without end.
        if (Last < First || Step < 1)
            throw new SheetException($"{sheet.Path}({line}): the range {cells[0]} has no end");
        var filled = new StringBuilder();
        for (var n = First; n <= Last; n += Step)
        {
            var row = new string[cells.Count];
            row[0] = n.ToString(CultureInfo.InvariantCulture);
            for (var i = 1; i < row.Length; i++)
            {
                try
                {
                    row[i] = Fill(sheet, cells[i], n, filled);
                }
                catch (FormatException fault)
                {
                    throw new SheetException($"{sheet.Path}({line}): {cells[i]}: {fault.Message}", fault);
                }
            }
            // The rows of a range share its line number. Each needs a new array, because Cells
            // keeps the one it is given.
            sheet.Add(line, row);
        }
    }

    /// <summary>
    /// Text outside the braces stays as it is: {n*2}/5 gives 6/5 for n = 3.
    /// </summary>
    private static string Fill(Sheet sheet, string cell, int n, StringBuilder filled)
    {
        if (!cell.Contains('{'))
            return cell;
        filled.Clear();
        for (var at = 0; at < cell.Length; at++)
        {
            if (cell[at] != '{')
            {
                filled.Append(cell[at]);
                continue;
            }
            var end = cell.IndexOf('}', at);
            if (end < 0)
                throw new FormatException("a } is missing");
            filled.Append(Write(Formula.Evaluate(cell.AsSpan(at + 1, end - at - 1), n, sheet.Series)));
            at = end;
        }
        return filled.ToString();
    }

    /// <summary>
    /// Writes at most six decimals, with a point in any culture: 1/3 becomes 0.333333 and 12 stays
    /// 12.
    /// </summary>
    private static string Write(double value) => value.ToString("0.######", CultureInfo.InvariantCulture);
}
