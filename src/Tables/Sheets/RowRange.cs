using System.Globalization;
using System.Text;

namespace Tovik.Tables.Sheets;

/// <summary>A line whose first cell is a range such as 1..60 stands for that many rows; {…} in its other cells is worked out for each.</summary>
internal readonly record struct RowRange(int First, int Last)
{
    public static RowRange? Find(string cell)
    {
        var dots = cell.IndexOf("..", StringComparison.Ordinal);
        if (dots < 1) return null;
        if (!TryRead(cell.AsSpan(0, dots), out var first) || !TryRead(cell.AsSpan(dots + 2), out var last)) return null;
        return new RowRange(first, last);

        static bool TryRead(ReadOnlySpan<char> text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);
    }

    public void Expand(Sheet sheet, int line, List<string> cells)
    {
        if (Last < First) throw new SheetException($"{sheet.Path}({line}): the range {cells[0]} runs backwards");
        var filled = new StringBuilder();
        for (var n = First; n <= Last; n++)
        {
            var row = new string[cells.Count];
            row[0] = n.ToString(CultureInfo.InvariantCulture);
            for (var i = 1; i < row.Length; i++)
            {
                try
                {
                    row[i] = Fill(cells[i], n, filled);
                }
                catch (FormatException fault)
                {
                    throw new SheetException($"{sheet.Path}({line}): {cells[i]}: {fault.Message}", fault);
                }
            }
            sheet.Add(line, row);
        }
    }

    private static string Fill(string cell, int n, StringBuilder filled)
    {
        if (!cell.Contains('{')) return cell;
        filled.Clear();
        for (var at = 0; at < cell.Length; at++)
        {
            if (cell[at] != '{')
            {
                filled.Append(cell[at]);
                continue;
            }
            var end = cell.IndexOf('}', at);
            if (end < 0) throw new FormatException("a } is missing");
            filled.Append(Write(Formula.Evaluate(cell.AsSpan(at + 1, end - at - 1), n)));
            at = end;
        }
        return filled.ToString();
    }

    private static string Write(double value) => value.ToString("0.######", CultureInfo.InvariantCulture);
}
