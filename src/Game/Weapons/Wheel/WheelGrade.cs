namespace Tovik.Game;

/// <summary>How the wheel runs for one, three or five prizes.</summary>
public sealed class WheelGrade
{
    /// <summary>How long a step takes, from the first to the last.</summary>
    public Curve lightingCurve = null!;

    /// <summary>What stands in the middle once the light has grown this wide.</summary>
    public Picture chest = null!;
}
