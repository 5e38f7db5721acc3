/*
 * Reads an avatar or a frame with its unlock condition, keyed by itemId.
 */
using Tovik.Tables.Sheets;

namespace Tovik.Tables.Items;

/// <summary>An avatar or a frame, and what unlocks it.</summary>
public sealed class PalyerIconInfo : IKeyedRow<PalyerIconInfo>
{
    public int itemId;
    public Enums.AvatarType type;
    public int lockedType;
    public int lockValue;
    public int languageId;

    public int Key => itemId;

    /// <summary>
    /// The cast checks nothing: a number that AvatarType lacks is kept as it is.
    /// </summary>
    public static PalyerIconInfo Parse(Cells c) => new()
    {
        itemId = c.Int(0),
        type = (Enums.AvatarType)c.Int(1),
        lockedType = c.Int(2),
        lockValue = c.Int(3),
        languageId = c.Int(4),
    };
}
