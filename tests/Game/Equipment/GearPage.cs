using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game;

/// <summary>What the tests of the equipment screens do and look at.</summary>
internal static class GearPage
{
    public const int Gold = 2, Blueprint = 101, Sword = 1010101;

    public static EquipmentDataMgr Owned => EquipmentDataMgr.Instance;

    public static List<EquipmentEntry> OnServer => SampleAccount.Look(turn => turn.Of<Equipment>().List(turn).equipmentList);

    public static List<EquipmentEntry> Known => [.. Owned.Pieces.Select(piece => new EquipmentEntry(piece.id, piece.equipmentIndex, piece.level, piece.isWear))];

    /// <summary>The equipment page of a player who has won these things. Pieces count from 1.</summary>
    public static GameWorld Open(params (int Id, int Number)[] won) =>
        GameWorld.Menu(2, UIMenuBar.MenuType.Equipment, turn => turn.Ledger.Grant(won.Select(item => new Item(item.Id, item.Number))));

    /// <summary>The cells that can be seen and tapped, in the order of reading.</summary>
    public static List<UIEquipmentItem> Cells(Node? under = null) => Cells<UIEquipmentItem>(under ?? UIRolePanel.Instance!.Node);

    public static List<T> Cells<T>(Node under) where T : Component =>
    [
        .. under.Find<CellList>()!.groupTrans.Children.Where(cell => cell.Active)
            .OrderBy(cell => (-cell.Area!.Offset.Y, cell.Area.Offset.X)).Select(cell => cell.Find<T>()!),
    ];

    /// <summary>Taps, and waits until what that opens stands still.</summary>
    public static void Press(this GameWorld game, string name)
    {
        game.Tap(name);
        game.Live(0.7f);
    }

    public static void Look(this GameWorld game, int onlyId)
    {
        game.Tap(Cells().Single(cell => cell.m_OnlyId == onlyId).Node);
        game.Live(0.7f);
    }
}
