using System.Globalization;

namespace Tovik.Tables;

/// <summary>How the number board's energy grows: a whole portion at the end of each period, up to a limit.</summary>
public readonly record struct BoardEnergy(int Most, int Seconds, int Portion)
{
    /// <summary>The item that fills it.</summary>
    public const int Refill = 36;

    private const int Minute = 60;

    public static BoardEnergy Of(CommonInfo constants)
    {
        var cell = constants.MergePower.Split('/');
        var (most, step) = (int.Parse(cell[0], CultureInfo.InvariantCulture), int.Parse(cell[1], CultureInfo.InvariantCulture));
        // As many points as fit into an hour, at so many seconds for each.
        var portion = Minute / step * Minute;
        return new(most, portion * step, portion);
    }
}
