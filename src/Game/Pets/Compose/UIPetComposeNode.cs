/*
 * Supplies the pet side of the merge bench: the overrides answer from PetDataMgr and the pet table
 * which pets may rise, what fits them and how many are needed, and they fill the bench's cells.
 * Both buttons send a request, book the reply through Composed and hand the request to Present,
 * with a factory for what is shown afterwards. While the screen is enabled, it listens to pet
 * changes so that the bench follows them.
 */
namespace Tovik.Game;

/// <summary>Merges pets into the next step of one of them.</summary>
public sealed class UIPetComposeNode : ComposeBench, IPetSkillHint
{
    private static readonly Color Wanted = new(0.16f, 0.23f, 0.44f, 0.7f);

    public Text nameText = null!;
    public Text qualityText = null!;
    public Image qualityLoadImage = null!;
    public List<Picture> plateList = [];
    public Text nowLevelText = null!;
    public Text nextLevelText = null!;
    public List<UIPetSkillItem> skillList = [];
    public UISkillDesHint desHintGo = null!;

    protected override bool CanFastCompose => Pets.IsCheckFastCompose();

    private static PetDataMgr Pets => PetDataMgr.Instance;
    private static PetConfig Config => ConfigAssetsMgr.Instance._petConfig;

    public void Btn_OnComposeClick()
    {
        if (!IsFull)
            return;
        // Picked[0] is the pet that rises, the others are used up. They are copied, so that the
        // reply books what was sent, even if the picks change meanwhile.
        List<int> materials = [.. Picked.Skip(1)];
        var made = 0;
        var merge = ServerSystem.PetCompose(Picked[0], materials).Tagged("PetCompose").Ask(reply =>
        {
            made = reply.mainPet.id;
            Composed(materials, [reply.mainPet]);
        });
        // The factory reads made when it is called, after the reply has set it; passed as a plain
        // value it would still be 0.
        Present(merge, UITipId.PetComposeSuccess, () => Params.Factory.Create(made));
    }

    public void Btn_OnFastComposeClick()
    {
        if (!AllowsFastCompose())
            return;
        List<int> made = [];
        var merge = ServerSystem.PetFastCompose().Tagged("PetFastCompose").Ask(reply =>
        {
            made = reply.upgrade.ConvertAll(pet => pet.id);
            // Nothing is picked here: the reply itself says which pets are gone and which have
            // risen.
            Composed(reply.merged, reply.upgrade);
        });
        Present(merge, UITipId.ComposeOver, () => FastComposeShow.Of(FastComposeShow.Pets, made));
    }

    public void ShowDesHint(UIMgr.DescribeClassHigh dc) => desHintGo.Open(dc);

    protected override void OnEnable()
    {
        desHintGo.Node.On = false;
        Pets.OnPetInfoRefreshAction += RefreshEquipmentInfo;
        base.OnEnable();
    }

    protected override void OnDisable() => Pets.OnPetInfoRefreshAction -= RefreshEquipmentInfo;

    protected override IEnumerable<int> Sorted() => PetOrder.Sort(Pets.petDic.Values).Select(pet => pet.id);

    protected override bool HasMaterials(int onlyId) => Pets.IsCheckPetCompose(onlyId);

    protected override bool IsAtTheTop(int onlyId) => Config.NextOf(RowOf(onlyId)) == null;

    protected override bool IsWorn(int onlyId) => onlyId == Pets.curFightId;

    protected override bool Fits(int master, int material) => Pets.IsCheckCompose(master, material);

    protected override int MaterialCount(int master) => RowOf(master).MaterialCount;

    protected override void ShowOwned(Node cell, int onlyId)
    {
        var face = cell.Get<UIPetItem>()!;
        face.InitData(onlyId);
        // ShowWanted tints the icon, and a cell it has used would otherwise stay dark.
        face.iconImage.color = Color.White;
    }

    protected override void ShowWanted(Node cell, int master)
    {
        var face = cell.Get<UIPetItem>()!;
        // Shows a kind of pet from the table, not an owned one, hence its petId in place of a
        // unique id.
        face.InitData(Config.MaterialOf(RowOf(master)).petId, 0, PetConfig.TakesAnyPet(RowOf(master)));
        face.iconImage.color = Wanted;
    }

    protected override void ShowResult(Node cell, int master)
    {
        var (now, pet) = (RowOf(master), Pets.GetPetRecord(master)!);
        // At the last step there is no next row, so both sides show the same values.
        var next = Config.NextOf(now) ?? now;
        cell.Get<UIPetItem>()!.InitData(next.petId, 0);
        nameText.Show(next.nameId);
        qualityText.text = EquipmentDataMgr.GetEquipmentTitleName((int)next.quality, next.childQua);
        // The plates must lie in the order of the qualities, beginning with White at index 0.
        qualityLoadImage.picture = plateList[next.quality - Enums.PetQuality.White];
        nowLevelText.Write(now.lvLimit);
        nextLevelText.Write(next.lvLimit);
        // Both powers are taken at the present level, so the difference comes from the row alone.
        ShowValue(isAttack: true, now.Power(pet.lv), next.Power(pet.lv));
        // With 2 skills and a next skillNum of 3, slots 0 and 1 show skills, slot 2 a question
        // mark, and slot 3 is locked.
        foreach (var slot in skillList)
            slot.Show(pet.skillList.ElementAtOrDefault(slot.arrayId), slot.arrayId >= pet.skillList.Count && slot.arrayId < next.skillNum);
    }

    /// <summary>
    /// Only for ids of owned pets that have a table row; any other id throws.
    /// </summary>
    private static PetInfo RowOf(int onlyId) => Pets.GetPetRecord(onlyId)!.Row!;

    /// <summary>Books a merge, whether or not the screen is still open.</summary>
    private static void Composed(List<int> gone, List<PetEntry> risen)
    {
        Pets.Composed(gone, risen);
        TAStatisticsControl.Instance.DoStatistics_PetCompose(risen.ConvertAll(pet => new ObjectArray.Prop<string, string>($"{(Enums.PetQuality)pet.quality}", $"{pet.petId}")));
    }
}
