using System.Globalization;
using System.Numerics;

namespace Tovik.Tables;

/// <summary>How numbers, lists and times are read and written everywhere in the game. Counts for the player's eyes know his language, and stand in Core.</summary>
public static class Common
{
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
