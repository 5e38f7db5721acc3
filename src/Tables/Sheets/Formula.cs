/*
 * Evaluates the formula from one pair of braces for one value of n. Evaluate starts at Sum, which
 * goes down through Product, Signed and Power to Atom, so that what binds tighter is worked out
 * deeper. They share the position at, and each reads on from where the one before stopped. Bad
 * text ends in a FormatException, to which RowRange adds the file and the line.
 */
using System.Globalization;

namespace Tovik.Tables;

/// <summary>Works out a growth formula over n: numbers, the series of its sheet, + - * / ^, brackets, round floor ceil min max.</summary>
internal ref struct Formula
{
    private readonly ReadOnlySpan<char> text;
    private readonly double n;
    private readonly Dictionary<string, double[]> series;
    private int at;

    private Formula(ReadOnlySpan<char> text, double n, Dictionary<string, double[]> series)
    {
        this.text = text;
        this.n = n;
        this.series = series;
    }

    public static double Evaluate(ReadOnlySpan<char> text, double n, Dictionary<string, double[]> series)
    {
        var formula = new Formula(text, n, series);
        var value = formula.Sum();
        // Sum stops at the first sign it cannot use, so a leftover such as the last bracket in
        // 2*n) is caught here.
        if (formula.Next != '\0')
            throw new FormatException($"\"{formula.Next}\" is not expected here");
        // Dividing a double by zero throws nothing but gives infinity or NaN, which is stopped
        // here.
        if (!double.IsFinite(value))
            throw new FormatException("the result is no number");
        return value;
    }

    /// <summary>
    /// Skips blanks and so moves at, but leaves the sign itself unread; '\0' stands for the end of
    /// the text.
    /// </summary>
    private char Next
    {
        get
        {
            while (at < text.Length && text[at] == ' ')
                at++;
            return at < text.Length ? text[at] : '\0';
        }
    }

    private bool Take(char sign)
    {
        if (Next != sign)
            return false;
        at++;
        return true;
    }

    private void Need(char sign)
    {
        if (!Take(sign))
            throw new FormatException($"a {sign} is missing");
    }

    private double Sum()
    {
        var value = Product();
        while (true)
        {
            if (Take('+'))
                value += Product();
            else if (Take('-'))
                value -= Product();
            else
                return value;
        }
    }

    private double Product()
    {
        var value = Signed();
        while (true)
        {
            if (Take('*'))
                value *= Signed();
            else if (Take('/'))
                value /= Signed();
            else
                return value;
        }
    }

    /// <summary>
    /// A minus covers the whole power behind it: -2^2 is -(2^2) = -4.
    /// </summary>
    private double Signed() => Take('-') ? -Signed() : Power();

    private double Power()
    {
        var value = Atom();
        // The exponent goes through Signed, which allows 2^-1 = 0.5 and groups from the right:
        // 2^3^2 is 2^9 = 512.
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

    /// <summary>
    /// Takes no sign, as Signed has dealt with it. 1.2.3 gets through the loop, and double.Parse
    /// then rejects it.
    /// </summary>
    private double Number()
    {
        var start = at;
        while (at < text.Length && (char.IsAsciiDigit(text[at]) || text[at] == '.'))
            at++;
        if (at == start)
            throw new FormatException("a number is missing");
        return double.Parse(text[start..at], NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture);
    }

    private double Named()
    {
        var start = at;
        while (at < text.Length && char.IsAsciiLetter(text[at]))
            at++;
        var name = text[start..at];
        if (name is "n")
            return n;
        // Series come before functions, so one named min would hide min(). The first number
        // belongs to n = 1: after =price,10,30,90 the price at n = 2 is 30.
        if (series.TryGetValue(name.ToString(), out var values))
            return n >= 1 && n <= values.Length ? values[(int)n - 1] : throw new FormatException($"\"{name}\" has no number {n}");
        Need('(');
        var value = Sum();
        switch (name)
        {
            // Math.Round takes a half to the even neighbour: round(2.5) is 2, round(3.5) is 4.
            case "round": value = Math.Round(value); break;
            case "floor": value = Math.Floor(value); break;
            case "ceil": value = Math.Ceiling(value); break;
            case "min":
                while (Take(','))
                    value = Math.Min(value, Sum()); break;
            case "max":
                while (Take(','))
                    value = Math.Max(value, Sum()); break;
            default: throw new FormatException($"\"{name}\" is no function");
        }
        // A second argument to round, floor or ceil fails here, as only min and max read on after
        // a comma.
        Need(')');
        return value;
    }
}
