namespace Tovik.Protocol;

/// <summary>How far a time box is.</summary>
public static class BoxState
{
    public const int Locked = 0;
    public const int Unlocking = 1;
    public const int Ready = 2;
}
