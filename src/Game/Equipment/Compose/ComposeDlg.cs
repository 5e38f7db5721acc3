/*
 * Supplies the merge bench with equipment: the base class keeps the picks and the layout, and the
 * overrides here answer its questions from the equipment manager and the config table. Both
 * buttons send a request whose reply goes through CalBack_Compose, which updates the owned pieces;
 * Present then clears the bench and opens a tip from the results. While enabled, the dialog also
 * redraws whenever the equipment manager raises its refresh event.
 */
namespace Tovik.Game;

/// <summary>Merges pieces of equipment into the next step of one of them.</summary>
public sealed class ComposeDlg : ComposeBench
{
    public Text nameText = null!;
    public Text nowLevelText = null!;
    public Text nextLevelText = null!;

    protected override bool CanFastCompose => Gear.IsCheckFastCompose();

    private static EquipmentDataMgr Gear => EquipmentDataMgr.Instance;
    private static EquipmentConfig Config => ConfigAssetsMgr.Instance._equipmentConfig;

    public void Btn_OnComposeClick()
    {
        if (!IsFull)
            return;
        // Shared by two lambdas: the reply fills it and the one given to Present reads it
        // afterwards. If it is still empty then, no tip opens.
        List<EquipmentData> results = [];
        // The first pick is the master, so Skip(1) leaves the materials in the order they were
        // picked.
        var merge = ServerSystem.Equipment_Compose(Picked[0], Picked.Skip(1)).Ask(reply => results = CalBack_Compose(reply));
        Present(merge, UITipId.NormalCompose, () => results is [var result, ..] ? Params.Factory.Create(new MergedThing(result.equipmentIndex, result.level)) : null);
    }

    public void Btn_OnFastComposeClick()
    {
        if (!AllowsFastCompose())
            return;
        List<EquipmentData> results = [];
        var merge = ServerSystem.Equipment_FastCompose().Ask(reply =>
        {
            results = CalBack_Compose(reply);
            NoviceGuideDataMgr.Instance.ChangeGuide(Enums.GuideStepEnum.Compose_FastBtn, _ => UIMgr.Instance.HideTip(UITipId.ForceGuide));
        });
        Present(merge, UITipId.ComposeOver, () => FastComposeShow.Of(FastComposeShow.Equipment, results.ConvertAll(piece => piece.id)));
    }

    protected override void OnEnable()
    {
        Gear.OnRefreshEquipmentAction += RefreshEquipmentInfo;
        base.OnEnable();
    }

    protected override void OnDisable() => Gear.OnRefreshEquipmentAction -= RefreshEquipmentInfo;

    protected override IEnumerable<int> Sorted() => EquipmentOrder.Sort(Gear.Pieces, EquipmentOrder.Quality).Select(piece => piece.id);

    protected override bool HasMaterials(int onlyId) => Gear.IsCheckEquipmentCompose(onlyId);

    /// <summary>
    /// A piece with no next row is at the top, and Toggle refuses it both as master and as
    /// material.
    /// </summary>
    protected override bool IsAtTheTop(int onlyId) => Config.Next(Piece(onlyId).Row!) == null;

    protected override bool IsWorn(int onlyId) => Piece(onlyId).isWear;

    protected override bool Fits(int master, int material) => Gear.IsCheckCompose(master, material);

    protected override int MaterialCount(int master) => Piece(master).Row!.MaterialCount;

    protected override void ShowOwned(Node cell, int onlyId) => Face(cell).InitData(onlyId);

    /// <summary>
    /// The level 1 is only a filler, since isShowLevel is false. For a master that takes any body,
    /// the cell shows the grey slot symbol instead of a design.
    /// </summary>
    protected override void ShowWanted(Node cell, int master) =>
        Face(cell).InitData(EquipmentDataMgr.GetEquipmentComposeMaterial(Piece(master).equipmentIndex), 1, isShowLevel: false, Piece(master).Row!.TakesAnyBody);

    protected override void ShowResult(Node cell, int master)
    {
        var (now, level) = (Piece(master).Row!, Piece(master).level);
        // Without a next row the present one stands in, so both values come out equal and no perk
        // is announced.
        var next = Config.Next(now) ?? now;
        Face(cell).InitData(next.equipmentId, level, isShowLevel: true, isLikeBody: false);
        nameText.Show(next.m_nameId);
        nameText.color = SpriteResoursControl.Instance.GetEquipmentColor(next.quality);
        nowLevelText.Write(now.maxLevel);
        nextLevelText.Write(next.maxLevel);
        // Both rows are read at the master's present level, so the difference comes from the step
        // alone.
        ShowGain(now.AddsPower, now.ValueAt(level), next.ValueAt(level), now.entryList, next.entryList);
    }

    private static EquipmentData Piece(int onlyId) => Gear.GetEquipmentData(onlyId)!;

    private static UIEquipmentItem Face(Node cell) => cell.Get<UIEquipmentItem>()!;

    /// <summary>Books a merge, whether or not the dialog is still open, and returns the pieces that came of it.</summary>
    private static List<EquipmentData> CalBack_Compose(ComposeReply reply)
    {
        // Removal comes before adding, so a result whose id is also among the consumed ones stays
        // owned.
        foreach (var gone in reply.consumeList)
            Gear.RemoveEquipment(gone.id);
        var results = reply.levelUpList.ConvertAll(EquipmentData.Of);
        foreach (var piece in results)
            Gear.AddEquipment(piece);
        TAStatisticsControl.Instance.DoStatistics_EquipmentCompose(results.ConvertAll(piece => new ObjectArray.Prop<string, string>($"{piece.Row?.quality}", $"{piece.equipmentIndex}")));
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.Equipment_Compose, 1);
        // Raised only after both loops, so listeners see the finished stock. An open bench then
        // drops its picks if one of them is gone.
        Gear.OnRefreshEquipmentAction.Raise();
        // A new step may have met a goal of the collection, and only the list tells.
        WindowNodeControl.Instance?.EquiipmentData();
        return results;
    }
}
