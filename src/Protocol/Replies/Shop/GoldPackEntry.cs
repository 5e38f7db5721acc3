namespace Tovik.Protocol;

/// <summary>A pack of gold.</summary>
/// <param name="index">Its row, which knows the place.</param>
/// <param name="enableBuyCnt">How often it can still be had in that way; <see cref="Unlimited"/> for diamonds.</param>
/// <param name="cd">Seconds until the next video.</param>
public sealed record GoldPackEntry(int index, int enableBuyCnt, int cd, GoldPackState state)
{
    public const int Unlimited = -1;
}
