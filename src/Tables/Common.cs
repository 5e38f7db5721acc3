using System.Globalization;
using System.Numerics;

namespace Tovik.Tables;

/// <summary>How numbers, lists and times are read and written everywhere in the game.</summary>
public static class Common
{
    /// <summary>Room for any count as <see cref="WriteNumber"/> writes it.</summary>
    public const int LongestNumber = 24;

    private const string TimeForm = "yyyy-MM-dd HH:mm:ss";

    public static int ParseInt(ReadOnlySpan<char> text) => int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Takes no digit grouping: 0,25 is a mistake, not 25.</summary>
    public static float ParseFloat(ReadOnlySpan<char> text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    public static List<string> ParseCommaStringToString(string strComma, char splitChar) =>
        [.. strComma.Split(splitChar, StringSplitOptions.RemoveEmptyEntries)];

    public static List<int> ParseCommaStringToInt(string strComma, char splitChar)
    {
        var numbers = new List<int>();
        foreach (var piece in strComma.AsSpan().Split(splitChar))
            if (strComma.AsSpan()[piece] is { Length: > 0 } number)
                numbers.Add(ParseInt(number));
        return numbers;
    }

    public static List<float> ParseCommaStringToFloat(string strComma, char splitChar)
    {
        var numbers = new List<float>();
        foreach (var piece in strComma.AsSpan().Split(splitChar))
            if (strComma.AsSpan()[piece] is { Length: > 0 } number)
                numbers.Add(ParseFloat(number));
        return numbers;
    }

    public static List<List<int>> ParseMoreCommonString(string dataStr, char splitChar, char itemChar) =>
        ParseCommaStringToString(dataStr, splitChar).ConvertAll(group => ParseCommaStringToInt(group, itemChar));

    /// <summary>Writes "05:09", or "01:05:09" when there are hours, and tells how many letters it took.</summary>
    public static int WriteClock(int seconds, Span<char> to)
    {
        // Not by interpolation: that boxes each number until the runtime has found the time to improve its code.
        var length = 0;
        for (var unit = seconds >= 3600 ? 3600 : 60; unit > 0; seconds %= unit, unit /= 60)
        {
            if (length > 0)
                to[length++] = ':';
            (seconds / unit).TryFormat(to[length..], out var digits, "D2", CultureInfo.InvariantCulture);
            length += digits;
        }
        return length;
    }

    public static string ConvertIntToString(int number) => ConvertLongToString(number);

    /// <summary>A count as short as the counters show it: 9999, 10.0k, 2.5m.</summary>
    public static string ConvertLongToString(long number)
    {
        Span<char> letters = stackalloc char[LongestNumber];
        return new(letters[..WriteNumber(number, letters)]);
    }

    /// <summary>Writes such a count without making a text of it, and tells how many letters it took.</summary>
    public static int WriteNumber(long number, Span<char> to)
    {
        if (number < 0)
        {
            to[0] = '-';
            return 1 + WriteNumber(-Math.Max(number, -long.MaxValue), to[1..]);
        }
        var (unit, letter) = number switch
        {
            < 10_000 => (1f, ' '),
            < 1_000_000 => (1_000f, 'k'),
            < 1_000_000_000 => (1_000_000f, 'm'),
            _ => (1_000_000_000f, 'b'),
        };
        if (unit == 1)
        {
            number.TryFormat(to, out var digits, default, CultureInfo.InvariantCulture);
            return digits;
        }
        (number / unit).TryFormat(to, out var length, "N1", CultureInfo.InvariantCulture);
        to[length] = letter;
        return length + 1;
    }

    /// <summary>What is owned of what is needed; red while it is too little.</summary>
    public static string CurrencyShow(int curNum, int payNum)
    {
        var owned = ConvertIntToString(curNum);
        if (curNum < payNum)
            owned = $"<color=red>{owned}</color>";
        return $"{owned}/{ConvertIntToString(payNum)}";
    }

    /// <summary>How much of a goal is reached. Until it is all, that is rounded down, or the last part would look like the whole.</summary>
    public static string ProgressShow(long reached, long goal)
    {
        if (reached < goal)
            reached -= reached % (reached switch { < 10_000 => 1, < 1_000_000 => 100, < 1_000_000_000 => 100_000, _ => 100_000_000 });
        return $"{ConvertLongToString(Math.Min(reached, goal))}/{ConvertLongToString(goal)}";
    }

    public static string GetIndexString(int index) => index.ToString("D3", CultureInfo.InvariantCulture);

    public static string TimeFormatConversion(DateTime time) => time.ToString(TimeForm, CultureInfo.InvariantCulture);

    /// <summary>Reads what <see cref="TimeFormatConversion(DateTime)"/> wrote.</summary>
    public static bool TryParseTime(string text, out DateTime time) =>
        DateTime.TryParseExact(text, TimeForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);

    public static string TimeFormatConversion(int seconds) =>
        $"{seconds / 86400:D2}天 {seconds / 3600 % 24:D2}:{seconds % 3600 / 60:D2}:{seconds % 60:D2}";

    /// <summary>The time between two stamps in Unix milliseconds.</summary>
    public static TimeSpan GetTwoTimeSpan(string timeStamp1, string timeStamp2) =>
        TimeSpan.FromMilliseconds(long.Parse(timeStamp2, CultureInfo.InvariantCulture) - long.Parse(timeStamp1, CultureInfo.InvariantCulture));

    /// <summary>The angle on the ground in degrees; turning from z towards x is positive.</summary>
    public static float AngleBetweenTwoPos(Vector3 from, Vector3 to)
    {
        from.Y = to.Y = 0;
        var lengths = from.Length() * to.Length();
        if (lengths == 0)
            return 0;
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * (180 / MathF.PI);
        return Vector3.Cross(from, to).Y < 0 ? -angle : angle;
    }

    public static float AngleWithVector(Vector3 direction) => AngleBetweenTwoPos(Vector3.UnitZ, direction);
}
