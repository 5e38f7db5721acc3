namespace Tovik.Tables;

/// <summary>What the privilege of the box stages gives.</summary>
public sealed record PetPrivilegeInfo : IKeyedRow<PetPrivilegeInfo>
{
    public int index; // 1 free mop-ups, 2 boxes at a time, 3 percent power and HP, 4 percent off a faster box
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
