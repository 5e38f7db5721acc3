/*
 * Fills a row of cells with the results of a quick merge. SetParams chooses a branch by the type
 * in its argument; the branch looks the ids up in their manager, sorts the records and adds one
 * cell for each from its own template. SetParams also begins the tap lock, and while that holds,
 * Btn_OnCloseClick ignores taps.
 */
namespace Tovik.Game;

/// <summary>Shows all that a quick merge has made, the best first.</summary>
public sealed class ComposeOverTip : UIScreen<FastComposeShow>
{
    public ScrollView scroll = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Template runeItemGo = null!;
    public Template petItemGo = null!;
    public Clip m_ComposeOverClip = null!;

    private readonly TapLock tapLock = new(seconds: 1);
    private CellRow cells = null!;

    public void Btn_OnCloseClick()
    {
        if (!tapLock.Holds)
            Hide();
    }

    protected override void OnWake() => cells = new(this, groupTrans);

    protected override void OnEnable()
    {
        cells.Clear();
        SoundSys.Instance?.PlayerSoundEffect(m_ComposeOverClip);
    }

    protected override void SetParams(FastComposeShow fcShow)
    {
        tapLock.Begin();
        cells.Clear();
        // A type other than these three adds nothing and leaves the row empty.
        if (fcShow.type == FastComposeShow.Equipment)
            ShowEquipment(fcShow.showList);
        else if (fcShow.type == FastComposeShow.Runes)
            ShowRunes(fcShow.showList);
        else if (fcShow.type == FastComposeShow.Pets)
            ShowPets(fcShow.showList);
        scroll.Value = 0;
        cells.Show();
    }

    private void ShowEquipment(List<int> ids)
    {
        // OfType skips nulls, so an id that the manager does not find gets no cell. The cells show
        // the table row, without a level.
        foreach (var piece in EquipmentOrder.Sort(ids.Select(EquipmentDataMgr.Instance.GetEquipmentData).OfType<EquipmentData>(), EquipmentOrder.Quality))
            cells.Add(itemGo).Get<UIEquipmentItem>()!.InitDataShow(piece.equipmentIndex);
    }

    private void ShowPets(List<int> ids)
    {
        foreach (var pet in PetOrder.Sort(ids.Select(PetDataMgr.Instance.GetPetRecord).OfType<PetRecord>()))
            cells.Add(petItemGo).Get<UIPetItem>()!.InitData(pet.id);
    }

    private void ShowRunes(List<int> ids)
    {
        foreach (var rune in RuneOrder.Sort(ids.Select(RuneDataMgr.Instance.GetRuneRecord)))
            cells.Add(runeItemGo).Get<UIRuneItem>()!.InitDataShow(rune.runeIndex);
    }
}
