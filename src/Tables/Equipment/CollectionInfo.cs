namespace Tovik.Tables;

/// <summary>A set of the equipment collection.</summary>
public sealed record CollectionInfo : IKeyedRow<CollectionInfo>
{
    public int index;
    public int type; // 1 items, else slots of equipment
    public int quality;
    public List<int> targetList = [];
    public int rewardNum;

    public int Key => index;

    public bool NamesItems => type == 1;

    /// <summary>Whether having owned a piece meets one of the targets.</summary>
    public bool IsMetBy(int target, EquipmentInfo piece) => NamesItems ? piece.equipmentId == target : (int)piece.type == target && (int)piece.quality >= quality;

    public static CollectionInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = c.Int(1),
        quality = c.Int(2),
        targetList = c.Ints(3, '/'),
        rewardNum = c.Int(4),
    };
}
