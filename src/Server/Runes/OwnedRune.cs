/*
 * Merging works on runes through these explicit interface members, which look up the config row of
 * runeId on each call.
 */
namespace Tovik.Server;

/// <summary>A rune that a player has.</summary>
public sealed class OwnedRune : IMerging<OwnedRune>
{
    public int id;
    public int runeId;

    /// <summary>0 while it is not worn.</summary>
    public int slot;

    int IMerging<OwnedRune>.Id => id;

    int IMerging<OwnedRune>.Row => runeId;

    /// <summary>
    /// Unworn runes have 0, so they rank below any in a positive slot and are used up first.
    /// </summary>
    IComparable IMerging<OwnedRune>.Worth => slot;

    int IMerging<OwnedRune>.Needs(ConfigTables tables) => RowIn(tables).composeMatNum;

    bool IMerging<OwnedRune>.Takes(ConfigTables tables, OwnedRune material) => tables._RuneConfig.Fits(RowIn(tables), material.RowIn(tables));

    bool IMerging<OwnedRune>.IsQuick(ConfigTables tables) => true;

    /// <summary>
    /// Only runeId changes; id and slot stay, so a worn master remains worn.
    /// </summary>
    void IMerging<OwnedRune>.BecomeNext(Turn turn, List<OwnedRune> materials) => runeId = turn.Tables._RuneConfig.NextOf(RowIn(turn.Tables))!.runeId;

    private RuneInfo RowIn(ConfigTables tables) => tables._RuneConfig[runeId];
}
