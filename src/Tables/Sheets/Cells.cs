using System.Globalization;

namespace Tovik.Tables;

/// <summary>One row of a sheet. Each reader takes the cell of one column; lists of groups are written "1,5/2,10".</summary>
public sealed class Cells(Sheet sheet, int line, int number, string[] texts)
{
    private int column;

    /// <summary>Counts the rows of the sheet from 1.</summary>
    public int Number => number;
    public int Line => line;
    public int Count => texts.Length;

    /// <summary>Names the row by its line and what stands before a column.</summary>
    internal string TitleBefore(int column) => $"line {line}, {string.Join(' ', texts.Take(column).Where(text => text.Length > 0))}";

    public string Text(int column)
    {
        this.column = column;
        if (column >= texts.Length)
            throw new FormatException("the cell is missing");
        return texts[column];
    }

    /// <summary>Whether the row goes on to this column; spreadsheets fill short rows up with empty cells.</summary>
    public bool Has(int column) => column < texts.Length && texts[column].Length > 0;

    public int Int(int column) => Common.ParseInt(Text(column));
    public long Long(int column) => long.Parse(Text(column), CultureInfo.InvariantCulture);
    public float Float(int column) => Common.ParseFloat(Text(column));
    public float Percent(int column) => Int(column) * 0.01f;
    public bool Flag(int column) => Int(column) == 1;

    public List<string> Texts(int column, char separator) => Common.ParseCommaStringToString(Text(column), separator);
    public List<int> Ints(int column, char separator) => Common.ParseCommaStringToInt(Text(column), separator);
    public List<float> Floats(int column, char separator) => Common.ParseCommaStringToFloat(Text(column), separator);

    /// <summary>As <see cref="Ints"/>, but a lone 0 means that there are none.</summary>
    public List<int> IntsOrZero(int column, char separator) => Text(column) == "0" ? [] : Ints(column, separator);

    public T Group<T>(int column) where T : IGroup<T> => T.Parse(Texts(column, ','));
    public List<T> Groups<T>(int column) where T : IGroup<T> => IGroup<T>.ParseAll(Texts(column, '/'));

    /// <summary>As <see cref="Groups{T}"/>, but a lone 0 means that there are none.</summary>
    public List<T> GroupsOrZero<T>(int column) where T : IGroup<T> => Text(column) == "0" ? [] : Groups<T>(column);

    /// <summary>Reports a cell that is odd but stops nothing.</summary>
    public void Warn(int column, string fault)
    {
        this.column = column;
        sheet.Warnings.Add(Locate(fault));
    }

    internal T Read<T>(Func<Cells, T> parse)
    {
        try
        {
            return parse(this);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or ArgumentOutOfRangeException)
        {
            throw new SheetException(Locate(fault is ArgumentOutOfRangeException ? "a number is missing" : fault.Message), fault);
        }
    }

    private string Locate(string fault)
    {
        var heading = column < sheet.Heading.Length ? sheet.Heading[column] : $"column {column + 1}";
        var cell = column < texts.Length ? $" \"{texts[column]}\"" : "";
        return $"{sheet.Path}{(line > 0 ? $"({line})" : "")}: {heading}{cell}: {fault}";
    }
}
