/*
 * Shows the equipment page and the screens for composing and presenting pieces. Dress fills an
 * account from Pieces and opens the page. Over does the same and then opens something on top, and
 * Bench goes one step further by putting pieces on the compose screen. Samples that name pieces by
 * unique id rely on the order of Pieces, so a new row belongs at the end.
 */
namespace Tovik.Samples;

internal sealed class EquipmentSamples : FeatureSamples
{
    /// <summary>The first six are worn. Their unique ids count from 1.</summary>
    private static readonly (int Row, int Level)[] Pieces =
    [
        (1010708, 42), (1020203, 8), (1030105, 21), (1040102, 15), (1050411, 64), (1060101, 4),
        (1010407, 12), (1010207, 1), (1060304, 1), (1060204, 6), (1040303, 3), (1030202, 1), (1030202, 1), (1030202, 1),
        (1010101, 5), (1010101, 1), (1010101, 1), (1020101, 1), (1050101, 1), (1040201, 1), (1040201, 1), (1040201, 1), (1010914, 120),
    ];

    public override IEnumerable<Sample> All =>
    [
        new("EquipmentPage", Dress, 2),
        new("EquipmentPage-empty", () => SampleRole.Open(UIRolePanel.RolePageType.Equipment, stage: 2), 2),
        new("EquipmentPage-collection", () => Over(() => UIRolePanel.Instance!.Node.Find<UIEquipmentPanel>()!.Btn_OnCollectionClick())),
        new("EquipmentScreen", () => Over(() => UI.ShowDlg(UIDlgId.Equipment, 2))),
        new("EquipmentScreen-short", () => Over(() => UI.ShowDlg(UIDlgId.Equipment, 7))),
        new("ComposeScreen", () => Bench()),
        new("ComposeScreen-full", () => Bench(15, 16, 17)),
        new("ComposeScreen-anyDesign", () => Bench(1)),
        new("ComposeOverScreen", () => Over(() => UI.ShowTip(UITipId.ComposeOver, new FastComposeShow(FastComposeShow.Equipment, [4, 2, 9, 11, 12, 10, 13])))),
        new("NormalComposeScreen", () => UI.ShowTip(UITipId.NormalCompose, new MergedThing(1010104, 12))),
        new("NormalComposeScreen-rune", () => UI.ShowTip(UITipId.NormalCompose, new MergedThing(710103))),
        new("ShowEquipmentScreen", () => UI.ShowTip(UITipId.ShowEquipment, 1010604)),
        new("GoldEquipmentShowScreen", () => UI.ShowTip(UITipId.GoldEquipmentShow, new PropItem { itemId = 1010704, number = 1 })),
    ];

    private static void Dress()
    {
        SampleAccount.Change(turn =>
        {
            var gear = turn.Of<Server.Equipment>();
            // Grant takes only a row and a number, so level and worn state are set afterwards on
            // the last piece of the list. This relies on each grant adding one piece at the end.
            // The count already includes the new piece, so the sixth is still worn and the seventh
            // is not.
            foreach (var (row, level) in Pieces)
            {
                turn.Ledger.Grant(row, 1);
                (gear.pieces[^1].level, gear.pieces[^1].isWorn) = (level, gear.pieces.Count <= 6);
            }
            turn.Ledger.Grant([new Item(2, 5400), new(102, 14), new(103, 2), new(104, 128), new(106, 9)]);
        });
        // The goals are worked out from the account, so this must follow the change that grants
        // the pieces.
        PlayerDataMgr.Instance.LoadingCollectionData(SampleAccount.Look(turn => turn.Of<Server.EquipmentGoals>().List(turn)));
        SampleRole.Open(UIRolePanel.RolePageType.Equipment, stage: 8);
    }

    /// <summary>
    /// The account must be dressed before the action runs, as the dialogs it opens work on those
    /// pieces.
    /// </summary>
    private static void Over(Action open)
    {
        Dress();
        open();
    }

    /// <summary>
    /// Takes unique ids, not rows: 15, 16 and 17 are the three pieces of row 1010101, and 1 is the
    /// worn piece of row 1010708. With no ids the screen stays as it opened.
    /// </summary>
    private static void Bench(params int[] picked)
    {
        // The dialog has to be open before the loop, which looks it up in the UI tree.
        Over(() => UI.ShowDlg(UIDlgId.Compose));
        foreach (var id in picked)
            UI.Node.Find<ComposeDlg>()!.Toggle(id);
    }
}
