namespace Tovik.Tables;

/// <summary>The surprise boxes, by how one comes to them.</summary>
public enum SurpriseKind
{
    Daily = 1,
    Discount,

    /// <summary>They follow a discount box: the day after, and one day later.</summary>
    NextDay,
    SecondDay,
}
