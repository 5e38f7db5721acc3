using System.Globalization;

namespace Tovik.Core;

/// <summary>A text that counts down to a moment by the device's clock, which also goes while the machine sleeps, and tells when it is over.</summary>
public sealed class UICountdown : Component
{
    private const int DaysText = 9010014;
    private const int HoursText = 9010015;
    private const int OnlyDaysText = 9636052;
    private const int Hour = 3600;
    private const int Day = 24 * Hour;

    /// <summary>The text beside it when nothing else is said.</summary>
    public Text? showText;

    /// <summary>Shows hours, minutes and seconds as on a clock, not in words.</summary>
    public bool clock;

    /// <summary>Such a clock without the hours, for what never takes as long as two.</summary>
    public bool minutes;

    /// <summary>For a small place: whole days, and a clock once fewer than two are left.</summary>
    public bool brief;

    private DateTime? end;
    private Action? over;
    private int shown = -1;

    /// <summary>0 once it is over, and before it begins.</summary>
    public int SecondsLeft => end is { } moment ? (int)Math.Clamp(Math.Ceiling((moment - World.Current.Clock.Utc()).TotalSeconds), 0, int.MaxValue) : 0;

    /// <param name="moment">In universal time.</param>
    /// <param name="ended">Called once, while this is seen.</param>
    public void Until(DateTime moment, Action? ended = null)
    {
        (end, over) = (moment, ended);
        Draw();
    }

    /// <inheritdoc cref="Until"/>
    public void For(int seconds, Action? ended = null) => Until(World.Current.Clock.Utc().AddSeconds(seconds), ended);

    /// <summary>Stands still, and never calls.</summary>
    public void Stop() => (end, over) = (null, null);

    protected override void OnWake() => showText ??= Get<Text>();

    protected override void OnEnable()
    {
        LanguageMgr.Instance.RefreshTextEvent += Draw;
        Draw();
    }

    protected override void OnDisable() => LanguageMgr.Instance.RefreshTextEvent -= Draw;

    protected override void OnFrame()
    {
        if (end == null)
            return;
        var left = SecondsLeft;
        // Words change by the minute, and at the end.
        if (clock || minutes || brief ? left != shown : left / 60 != shown / 60 || left == 0 && shown > 0)
            Draw();
        if (left > 0 || over is not { } call)
            return;
        over = null;
        call();
    }

    private void Draw()
    {
        if (end == null || showText == null)
            return;
        shown = SecondsLeft;
        if (minutes)
            showText.Write(string.Create(CultureInfo.InvariantCulture, stackalloc char[20], $"{shown / 60:D2}:{shown % 60:D2}"));
        else if (brief && shown >= 2 * Day)
            showText.text = LanguageMgr.Format(OnlyDaysText, shown / Day);
        else if (clock || brief)
            showText.Write(string.Create(CultureInfo.InvariantCulture, stackalloc char[20], $"{shown / Hour:D2}:{shown / 60 % 60:D2}:{shown % 60:D2}"));
        else
            showText.text = InWords(shown);
    }

    /// <summary>Days and hours, or hours and minutes when less than a day is left. The last minute is one until it is over.</summary>
    public static string InWords(int seconds) => seconds >= Day
        ? LanguageMgr.Format(DaysText, seconds / Day, seconds % Day / Hour)
        : LanguageMgr.Format(HoursText, seconds / Hour, seconds is > 0 and < 60 ? 1 : seconds % Hour / 60);
}
