using Tovik.Tables.Sheets;

namespace Tovik.Tables.Pets;

/// <summary>What the privilege of the box stages gives.</summary>
public sealed class PetPrivilegeInfo : IKeyedRow<PetPrivilegeInfo>
{
    public int index;
    public int id;
    public int value;
    public int desId;

    public int Key => index;

    public static PetPrivilegeInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        id = c.Int(1),
        value = c.Int(2),
        desId = c.Int(3),
    };
}
