using static Tovik.Tables.Enums;

namespace Tovik.Server;

/// <summary>The pieces of equipment, in the order in which they were won, and the blueprints.</summary>
[Keeps(ItemKind.Equipment, ItemKind.Drawing)]
public sealed class Equipment : IKeeper, IInLogin
{
    public List<OwnedPiece> pieces = [];
    public Stock blueprints = [];

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    /// <summary>Counts a piece that was won or merged for the tasks.</summary>
    public static void CountNew(Turn turn, EquipmentInfo row, int number = 1)
    {
        if (row.qualityIndex == 2)
            turn.Count(TaskOverAllType.NewEquipment_Qua2, number);
        if (row.qualityIndex == 3)
            turn.Count(TaskOverAllType.NewEquipment_Qua3, number);
        if (row.qualityIndex == 4)
            turn.Count(TaskOverAllType.NewEquipment_Qua4, number);
        if (row.qualityIndex >= 4)
            turn.Count(TaskOverAllType.NewEquipment_Big4, number);
        if (row.qualityIndex >= 5)
            turn.Count(TaskOverAllType.NewEquipment_Big5, number);
    }

    public int Held(Turn turn, int id) => blueprints.Held(id);

    public void Add(Turn turn, int id, int number)
    {
        if (Items.KindOf(id) == ItemKind.Drawing)
        {
            blueprints.Change(id, number);
            return;
        }
        CountNew(turn, turn.Tables._equipmentConfig.GetInfo(id) ?? throw new Refusal(Code.UnknownId), number);
        for (var i = 0; i < number; i++)
            pieces.Add(new OwnedPiece { id = ++lastId, equipmentId = id });
    }

    public void Fill(Turn turn, LoginReply login)
    {
        login.equipment = pieces.ConvertAll(piece => piece.ToEntry());
        login.cntWuQiQuan = blueprints.Held((int)EquipmentType.Weapon);
        login.cntXiangLianQuan = blueprints.Held((int)EquipmentType.Necklace);
        login.cntShouTaoQuan = blueprints.Held((int)EquipmentType.Glove);
        login.cntYiFuQuan = blueprints.Held((int)EquipmentType.Clothes);
        login.cntYaoDaiQuan = blueprints.Held((int)EquipmentType.Belt);
        login.cntXieZiQuan = blueprints.Held((int)EquipmentType.Shoes);
    }
}
