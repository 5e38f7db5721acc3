namespace Tovik.Runtime.Motion;

/// <summary>A curve drawn by hand: straight or smooth between its points.</summary>
public sealed class Curve : Content.IShared
{
    public static Curve? TryParse(string text) => text == "" ? null : new Curve();
}
