using System.Text;

namespace Tovik.Tables;

/// <summary>A content file of rows: a heading that names the columns, then one row a line. Lines that start with # are notes.</summary>
public sealed class Sheet
{
    private readonly string _text;
    private readonly StringBuilder _quoted = new();
    private int _at;
    private int _line = 1;

    public string Path { get; }
    public string[] Heading { get; private set; } = [];
    public List<Cells> Rows { get; } = [];

    /// <summary>What is odd in the rows but stops nothing.</summary>
    public List<string> Warnings { get; } = [];

    private Sheet(string path, string text)
    {
        Path = path;
        _text = text;
    }

    public static Sheet Read(string path) => Parse(path, File.ReadAllText(path));

    /// <summary>Reads rows from a text; the path only names them in messages.</summary>
    public static Sheet Parse(string path, string text)
    {
        var sheet = new Sheet(path, text);
        var cells = new List<string>();
        var headed = false;
        while (sheet.NextLine(cells, out var line))
        {
            if (!headed) sheet.Heading = [.. cells];
            else if (sheet.FindRange(line, cells[0]) is { } range) range.Expand(sheet, line, cells);
            else sheet.Add(line, [.. cells]);
            headed = true;
        }
        return sheet;
    }

    /// <summary>One column as a row of its own, for sheets that hold one value a line.</summary>
    public Cells Turn(int column)
    {
        var turned = new Sheet(Path, "") { Heading = [.. Rows.Select(row => row.TitleBefore(column))] };
        return new Cells(turned, 0, 1, [.. Rows.Select(row => row.Read(cells => cells.Text(column)))]);
    }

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

    internal void Add(int line, string[] cells)
    {
        if (cells.Length > Heading.Length) Warnings.Add($"{Path}({line}): there are {cells.Length} cells below {Heading.Length} columns");
        Rows.Add(new Cells(this, line, Rows.Count + 1, cells));
    }

    private bool NextLine(List<string> cells, out int line)
    {
        while (_at < _text.Length && _text[_at] is '#' or '\n' or '\r' or '\uFEFF') SkipLine();
        cells.Clear();
        line = _line;
        if (_at >= _text.Length) return false;
        do cells.Add(NextCell(line));
        while (_at < _text.Length && _text[_at++] == ',');
        _line++;
        return true;
    }

    private void SkipLine()
    {
        if (_text[_at] == '\uFEFF')
        {
            _at++;
            return;
        }
        var end = _text.IndexOf('\n', _at);
        _at = end < 0 ? _text.Length : end + 1;
        _line++;
    }

    private string NextCell(int line)
    {
        if (_at < _text.Length && _text[_at] == '"') return NextQuoted(line);
        var length = _text.AsSpan(_at).IndexOfAny(',', '\n');
        if (length < 0) length = _text.Length - _at;
        var cell = _text.AsSpan(_at, length);
        _at += length;
        if (cell.EndsWith("\r")) cell = cell[..^1];
        return cell.ToString();
    }

    private string NextQuoted(int line)
    {
        _quoted.Clear();
        for (_at++; _at < _text.Length; _at++)
        {
            var letter = _text[_at];
            if (letter == '\n') _line++;
            if (letter != '"') _quoted.Append(letter);
            else if (_at + 1 < _text.Length && _text[_at + 1] == '"') _quoted.Append(_text[_at++]);
            else
            {
                _at++;
                if (_at < _text.Length && _text[_at] == '\r') _at++;
                if (_at < _text.Length && _text[_at] is not (',' or '\n')) break;
                return _quoted.ToString();
            }
        }
        throw new SheetException($"{Path}({line}): a quoted cell is not closed");
    }
}
