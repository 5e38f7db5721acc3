namespace Tovik.Runtime.Widgets;

/// <summary>Which way an image grows as its fill does. Round ones begin at the top.</summary>
public enum Filling
{
    Right,
    Left,
    Up,
    Down,
    Clock,
    CounterClock,
}
