using System.Globalization;

namespace Tovik.Tables;

/// <summary>Works out a growth formula over n: numbers, + - * / ^, brackets, round floor ceil min max.</summary>
internal ref struct Formula
{
    private readonly ReadOnlySpan<char> _text;
    private readonly double _n;
    private int _at;

    private Formula(ReadOnlySpan<char> text, double n)
    {
        _text = text;
        _n = n;
    }

    public static double Evaluate(ReadOnlySpan<char> text, double n)
    {
        var formula = new Formula(text, n);
        var value = formula.Sum();
        if (formula.Next != '\0') throw new FormatException($"\"{formula.Next}\" is not expected here");
        if (!double.IsFinite(value)) throw new FormatException("the result is no number");
        return value;
    }

    private char Next
    {
        get
        {
            while (_at < _text.Length && _text[_at] == ' ') _at++;
            return _at < _text.Length ? _text[_at] : '\0';
        }
    }

    private bool Take(char sign)
    {
        if (Next != sign) return false;
        _at++;
        return true;
    }

    private void Need(char sign)
    {
        if (!Take(sign)) throw new FormatException($"a {sign} is missing");
    }

    private double Sum()
    {
        var value = Product();
        while (true)
        {
            if (Take('+')) value += Product();
            else if (Take('-')) value -= Product();
            else return value;
        }
    }

    private double Product()
    {
        var value = Signed();
        while (true)
        {
            if (Take('*')) value *= Signed();
            else if (Take('/')) value /= Signed();
            else return value;
        }
    }

    private double Signed() => Take('-') ? -Signed() : Power();

    private double Power()
    {
        var value = Atom();
        return Take('^') ? Math.Pow(value, Signed()) : value;
    }

    private double Atom()
    {
        if (Take('('))
        {
            var value = Sum();
            Need(')');
            return value;
        }
        return char.IsAsciiLetter(Next) ? Named() : Number();
    }

    private double Number()
    {
        var start = _at;
        while (_at < _text.Length && (char.IsAsciiDigit(_text[_at]) || _text[_at] == '.')) _at++;
        if (_at == start) throw new FormatException("a number is missing");
        return double.Parse(_text[start.._at], NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture);
    }

    private double Named()
    {
        var start = _at;
        while (_at < _text.Length && char.IsAsciiLetter(_text[_at])) _at++;
        var name = _text[start.._at];
        if (name is "n") return _n;
        Need('(');
        var value = Sum();
        switch (name)
        {
            case "round": value = Math.Round(value); break;
            case "floor": value = Math.Floor(value); break;
            case "ceil": value = Math.Ceiling(value); break;
            case "min": while (Take(',')) value = Math.Min(value, Sum()); break;
            case "max": while (Take(',')) value = Math.Max(value, Sum()); break;
            default: throw new FormatException($"\"{name}\" is no function");
        }
        Need(')');
        return value;
    }
}
