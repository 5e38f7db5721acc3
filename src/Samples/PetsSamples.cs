/*
 * Shows the pet page with its dialogs for raising, merging, refining and releasing pets, and the
 * tree. OpenPage moves the account past the pet chapter and opens the page; Over adds currencies,
 * a full set of pets and a grown tree before that, and opens a dialog after it. Bench goes one
 * step further and puts pets on the merging table. Pets are named by their unique ids, which
 * depend on the order in which they are granted.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

internal sealed class PetsSamples : FeatureSamples
{
    /// <summary>
    /// The fox has id 1, so a pet's id is its place in Pets, counted from 0, plus 2: Locked is
    /// 20104 at level 34, and Old is 20504 at level 12. A new row in the middle would shift the ids
    /// after it.
    /// </summary>
    private const int Locked = 2, Old = 3;

    /// <summary>Their unique ids count from 1, and 1 is the fox that everybody has.</summary>
    private static readonly (int Row, int Level)[] Pets =
    [
        (20104, 34), (20504, 12), (20308, 1), (20203, 20), (21003, 8), (20702, 15), (20402, 1), (20802, 1), (20602, 3), (20602, 1), (20602, 1), (20902, 1), (20613, 90),
    ];

    public override IEnumerable<Sample> All =>
    [
        new("PetPage", () => Over(() => { }), 2),
        new("EquipmentPage-pet", () => Over(() => SampleRole.Open(UIRolePanel.RolePageType.Equipment)), 2),
        new("PetPage-newcomer", () => OpenPage(), 2),
        new("PetLevelUpScreen", () => Over(() => UI.ShowDlg(UIDlgId.PetLevelUp, Locked)), 2),
        new("PetLevelUpScreen-new", () => Over(() => UI.ShowDlg(UIDlgId.PetLevelUp, 9)), 2),
        new("PetShowScreen", () => UI.ShowTip(UITipId.PetShow, 20307), 2),
        new("PetComposeScreen", () => Bench()),
        new("PetComposeScreen-picked", () => Bench(10, 11, 12)),
        new("PetComposeScreen-two", () => Bench(Locked, Old)),
        new("PetComposeSuccessScreen", () => Over(() => UI.ShowTip(UITipId.PetComposeSuccess, Locked)), 2),
        new("PetDecomposeScreen", () => Over(() =>
        {
            UI.ShowDlg(UIDlgId.PetDecompose);
            UI.Node.Find<PetDecomposeDlg>()!.SelectQuality(Enums.PetQuality.Green);
        })),
        new("PetDecomposeCheckScreen", () => Over(() => UI.ShowTip(UITipId.PetDecomposeCheck, Old))),
        new("RefiningScreen", () => Over(() =>
        {
            UI.ShowDlg(UIDlgId.Refining);
            UI.Node.Find<RefiningDlg>()!.beforeList[0].Btn_OnShowClick();
        }), 2),
        new("RefiningScreen-nobody", () =>
        {
            // No pets are granted here, so the dialog opens for a newcomer.
            OpenPage();
            UI.ShowDlg(UIDlgId.Refining);
        }),
        new("TreeScreen", () => Over(() => UI.ShowDlg(UIDlgId.Tree)), 3),
        new("TreeScreen-top", () => Over(() => UI.ShowDlg(UIDlgId.Tree), turn => turn.Of<PetTree>().level = 20), 2),
        new("UnlockedPetCellScreen", () => Over(() => UI.ShowTip(UITipId.UnlockedPetCell))),
        new("PetCellResidueScreen", () => Over(() => UI.ShowTip(UITipId.PetCellResidue))),
        new("PetRuleScreen", () => UI.ShowTip(UITipId.PetRule, PetRuleTip.Decompose)),
        new("PetPackageScreen", () => Over(() => UI.ShowTip(UITipId.PetPackage, Locked))),
        new("ComposeOverScreen-pets", () => Over(() => UI.ShowTip(UITipId.ComposeOver, new FastComposeShow(FastComposeShow.Pets, [2, 3, 4])))),
    ];

    /// <summary>
    /// One stage beyond the unlocking chapter, and the extra changes are made in the same turn,
    /// before the page opens.
    /// </summary>
    private static void OpenPage(Action<Turn>? has = null)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, GameParam.UnLockChapter_Pet + 1);
            has?.Invoke(turn);
        });
        SampleMenu.Open(UIMenuBar.MenuType.Pet);
    }

    private static void Over(Action open, Action<Turn>? has = null)
    {
        OpenPage(turn =>
        {
            turn.Ledger.Grant([new Item(PetShards.Id, 1190), new Item(PetTree.Water, 6), new Item(Ledger.Gold, 38_000), new Item(Ledger.Diamond, 1500)]);
            var pets = turn.Of<Server.Pets>();
            foreach (var (row, level) in Pets)
            {
                // A grant adds the pet at the end of the list, so the last one is the one whose
                // level is set.
                turn.Ledger.Grant(row, 1);
                pets.owned[^1].level = level;
            }
            // Index 0 is the fox, so index 1 is the first row of Pets, which Locked stands for.
            pets.owned[1].fights = pets.owned[1].isLocked = true;
            var tree = turn.Of<PetTree>();
            (tree.level, tree.growth, tree.fruit) = (4, 70, 352);
            // Runs last, so that a sample can overrule these defaults, as the tree's level 20 does
            // with the 4 above.
            has?.Invoke(turn);
        });
        open();
    }

    /// <summary>
    /// With no ids the table stays empty. Ids 10, 11 and 12 are the three pets of row 20602.
    /// </summary>
    private static void Bench(params int[] picked)
    {
        Over(() => UI.ShowDlg(UIDlgId.PetCompose));
        foreach (var id in picked)
            UI.Node.Find<UIPetComposeNode>()!.Toggle(id);
    }
}
