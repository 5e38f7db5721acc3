/*
 * Holds one piece's state and tells the merging code, through IMerging, how pieces compare, which
 * materials fit and what a merge changes.
 */
namespace Tovik.Server;

/// <summary>A piece of equipment that a player has.</summary>
public sealed class OwnedPiece : IMerging<OwnedPiece>
{
    public int id;
    public int equipmentId;
    public int level = 1;
    public bool isWorn;

    int IMerging<OwnedPiece>.Id => id;

    int IMerging<OwnedPiece>.Row => equipmentId;

    /// <summary>
    /// Being worn outweighs the level: a worn piece of level 1 ranks above an unworn one of level
    /// 50.
    /// </summary>
    IComparable IMerging<OwnedPiece>.Worth => (isWorn, level);

    public EquipmentEntry ToEntry() => new(id, equipmentId, level, isWorn);

    int IMerging<OwnedPiece>.Needs(ConfigTables tables) => RowIn(tables).MaterialCount;

    bool IMerging<OwnedPiece>.Takes(ConfigTables tables, OwnedPiece material) => tables._equipmentConfig.Fits(RowIn(tables), material.RowIn(tables));

    bool IMerging<OwnedPiece>.IsQuick(ConfigTables tables) => RowIn(tables).IsFastComposed;

    void IMerging<OwnedPiece>.BecomeNext(Turn turn, List<OwnedPiece> materials)
    {
        // Nobody loses his weapon by merging it.
        isWorn |= materials.Exists(material => material.isWorn);
        // The next grade is the row with the following id, so the table must number grades in
        // sequence. The id is raised first, so the new row is recorded; level and id stay.
        turn.Of<EquipmentGoals>().everHeld.Add(++equipmentId);
    }

    private EquipmentInfo RowIn(ConfigTables tables) => tables._equipmentConfig[equipmentId];
}
