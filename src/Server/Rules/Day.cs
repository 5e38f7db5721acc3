using System.Text.Json.Serialization;

namespace Tovik.Server;

/// <summary>A local date.</summary>
public readonly record struct Day(DateOnly Date)
{
    public const int InWeek = 7;

    /// <summary>Counts the days, for whatever takes turns by the date.</summary>
    [JsonIgnore]
    public int Number => Date.DayNumber;

    /// <summary>Counts the weeks. They begin on Monday, as day 0 does.</summary>
    [JsonIgnore]
    public int Week => Number / InWeek;

    public static Day Of(DateTimeOffset localTime) => new(DateOnly.FromDateTime(localTime.DateTime));
}
