/*
 * Sends a lookup by key through Nearest, with KeyCount as its bound.
 */
namespace Tovik.Tables;

/// <summary>The daily wheel.</summary>
public sealed class RaffleConfig : KeyedConfig<RaffleInfo>
{
    public override RaffleInfo? GetInfo(int sId) => Nearest(sId, KeyCount);

    public int GetMaxLevel() => KeyCount;
}
