/*
 * Keeps avatars and frames in one table and filters them by type or by what unlocks them.
 */
namespace Tovik.Tables;

/// <summary>Avatars and their frames.</summary>
public sealed class PalyerIconConfig : KeyedConfig<PalyerIconInfo>
{
    /// <summary>What everybody has from the start.</summary>
    public const int FirstAvatar = 601;
    public const int FirstFrame = 701;

    /// <summary>
    /// Takes an AvatarLock number; the list is new at each call, and empty without a match.
    /// </summary>
    public List<PalyerIconInfo> GetInfoList(int lockeType) => [.. Rows.Where(row => row.lockedType == lockeType)];

    public List<PalyerIconInfo> GetInfoList(Enums.AvatarType type) => [.. Rows.Where(row => row.type == type)];

    public int GetMaxLevel() => KeyCount;
}
