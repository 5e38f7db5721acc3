namespace Tovik.Game;

/// <summary>The timed gifts of one kind, of which one at a time is on offer.</summary>
public sealed class TimeGiftRecord
{
    private const char Universal = 'Z';

    public int giftType;

    /// <summary>What is on offer; 0 for nothing.</summary>
    public int curGiftId;

    /// <summary>Its end, in universal time.</summary>
    public DateTime time;

    /// <summary>All that was ever on offer.</summary>
    public List<int> showList = [0];

    /// <summary>Something is on offer, and its time has not run out.</summary>
    public bool IsOpen => curGiftId != 0 && !time.IsPast();

    /// <summary>As it lies in the save.</summary>
    public static TimeGiftRecord? Read(string text)
    {
        if (text.Split(',') is not [var type, var gift, var end, var shown, ..] || !Common.TryParseTime(end.TrimEnd(Universal), out var time))
            return null;
        // Release 1.0 wrote local time.
        time = end.EndsWith(Universal) ? DateTime.SpecifyKind(time, DateTimeKind.Utc) : time.ToUniversalTime();
        return new() { giftType = Common.ParseInt(type), curGiftId = Common.ParseInt(gift), time = time, showList = Common.ParseCommaStringToInt(shown, '-') };
    }

    public string Write() => $"{giftType},{curGiftId},{Common.TimeFormatConversion(time)}{Universal},{(showList.Count == 0 ? "0" : string.Concat(showList.Select(id => $"{id}-")))};";
}
