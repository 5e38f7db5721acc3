/*
 * Merges runes on the bench that ComposeBench provides, by hand or all at once. The overrides
 * answer the bench's questions about order, fit and material count from the rune data and the
 * table. Both buttons send a request, let its answer update the owned runes through Composed, and
 * hand Present a function that builds the window's argument from the results.
 */
namespace Tovik.Game;

/// <summary>Merges equal runes into their next step.</summary>
public sealed class RuneComposeDlg : ComposeBench
{
    public Text nameText = null!;

    protected override bool CanFastCompose => Runes.IsCheckFastCompose();

    private static RuneDataMgr Runes => RuneDataMgr.Instance;
    private static RuneConfig Config => ConfigAssetsMgr.Instance._RuneConfig;

    public void Btn_OnComposeClick()
    {
        if (!IsFull)
            return;
        // All of them are equal, and the one that he wears keeps its slot.
        List<int> equals = [.. Picked.OrderByDescending(IsWorn)];
        // The first rune survives and the rest are used up. With 4, 9 and 6 picked and 9 worn, the
        // sort gives 9, 4, 6, so 4 and 6 are the materials.
        var materials = equals[1..];
        List<RuneEntry> results = [];
        var merge = ServerSystem.RuneCompose_Normal(equals[0], materials).Ask(reply =>
        {
            Debugger.Log("符文合成结果 ：" + Wire.Write(reply));
            // Fills the variable that the function given to Present reads, which is why that
            // function must not run before the answer.
            Runes.Composed(materials, results = reply.runeList.ConvertAll(rune => new RuneEntry(rune.id, rune.ruleId)));
        });
        // An answer without runes gives null instead of an argument.
        Present(merge, UITipId.NormalCompose, () => results is [var result, ..] ? Params.Factory.Create(new MergedThing(result.runeId)) : null);
    }

    public void Btn_OnFastComposeClick()
    {
        if (!AllowsFastCompose())
            return;
        List<RuneEntry> results = [];
        var merge = ServerSystem.RuneCompose_Fast().Ask(reply =>
        {
            Debugger.Log("一键合成结果 ：" + Wire.Write(reply));
            // Here the server names the runes that are gone, as the player has picked none
            // himself.
            Runes.Composed(reply.removeList.Select(gone => gone.id), results = reply.runeList);
        });
        Present(merge, UITipId.ComposeOver, () => FastComposeShow.Of(FastComposeShow.Runes, results.ConvertAll(rune => rune.id)));
    }

    protected override void OnEnable()
    {
        Runes.OnRefreshRuneAction += RefreshEquipmentInfo;
        base.OnEnable();
    }

    protected override void OnDisable() => Runes.OnRefreshRuneAction -= RefreshEquipmentInfo;

    protected override IEnumerable<int> Sorted() => RuneOrder.Sort(Runes.GetRuneDic().Values).Select(rune => rune.onlyId);

    protected override bool HasMaterials(int onlyId) => Runes.IsCheckRuneCompose(onlyId);

    /// <summary>
    /// A row without a next step cannot be merged further.
    /// </summary>
    protected override bool IsAtTheTop(int onlyId) => Config.NextOf(RowOf(onlyId)) == null;

    protected override bool IsWorn(int onlyId) => Runes.GetRuneRecord(onlyId).positionId > 0;

    protected override bool Fits(int master, int material) => Runes.IsCheckCompose(master, material);

    protected override int MaterialCount(int master) => RowOf(master).composeMatNum;

    protected override void ShowOwned(Node cell, int onlyId) => cell.Get<UIRuneItem>()!.InitData(onlyId);

    /// <summary>
    /// The materials equal the master, so its own picture stands for what is wanted.
    /// </summary>
    protected override void ShowWanted(Node cell, int master) => ShowOwned(cell, master);

    protected override void ShowResult(Node cell, int master)
    {
        var now = RowOf(master);
        // At the top there is no next row; the rune's own then stands in, and the gain compares it
        // with itself.
        var next = Config.NextOf(now) ?? now;
        cell.Get<UIRuneItem>()!.InitDataShow(next.runeId);
        nameText.Show(now.nameId);
        nameText.color = SpriteResoursControl.Instance.GetEquipmentColor((Enums.EquipmentQuality)next.quality);
        ShowGain(now.type == Enums.RuneType.Power, now.value, next.value, now.entryList, next.entryList);
    }

    private static RuneInfo RowOf(int onlyId) => Runes.GetRuneRecord(onlyId).Row!;
}
