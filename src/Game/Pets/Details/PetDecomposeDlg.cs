/*
 * Lists the free pets, lets the player pick them singly or by quality, and trades the picked ones
 * for shards. ShowFree builds the list and the picks anew; after that each change of tobeList ends
 * in Refresh, which redraws the cells, the sum and the button. The trade button sends a copy of
 * the picks: on success Leave plays the farewell and closes the dialog, on failure ShowFree lists
 * what is still there.
 */
namespace Tovik.Game;

/// <summary>Turns pets back into shards: those that neither fight nor are locked.</summary>
public sealed class PetDecomposeDlg : Component, IPetPicker
{
    private const float Puff = 0.07f;
    private const int MostPuffs = 12;

    public CellList groupTrans = null!;
    public List<UIQualitySelectItem> qualityList = [];
    public Text pieceText = null!;
    public Template puffGo = null!;
    public Image buttonImage = null!;

    private readonly List<int> tobeList = [];
    /// <summary>
    /// Which cell shows which pet at the moment; Leave needs it to find the cells that vanish.
    /// </summary>
    private readonly List<(int Id, Node Cell)> cells = [];
    private List<PetRecord> shown = [];
    /// <summary>
    /// Set while the farewell plays, so that neither a pick nor a second trade comes between.
    /// </summary>
    private bool isLeaving;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    public void SelectQuality(Enums.PetQuality quality)
    {
        // Pets that were tapped singly before are skipped, for a double id would be sent twice.
        foreach (var pet in shown)
            if (pet.Row!.quality == quality && !tobeList.Contains(pet.id))
                tobeList.Add(pet.id);
        Refresh();
    }

    public void DeleteQuality(Enums.PetQuality quality)
    {
        tobeList.RemoveAll(id => Pets.GetPetRecord(id)?.Row?.quality == quality);
        Refresh();
    }

    public void Pick(int onlyId)
    {
        if (isLeaving)
            return;
        // Remove tells whether the pet was picked. If it was, its quality is no longer picked as a
        // whole, so the mark of that filter goes out.
        if (!tobeList.Remove(onlyId))
            tobeList.Add(onlyId);
        else
            foreach (var filter in qualityList)
                filter.HideQualitySelect(Pets.GetPetRecord(onlyId)!.Row!.quality);
        Refresh();
    }

    public void Btn_OnFastDecomposeClick()
    {
        if (tobeList.Count == 0 || isLeaving)
            return;
        // tobeList can change before the answer comes; booking, farewell and retry all need the
        // ids that were sent.
        List<int> ids = [.. tobeList];
        Claims.Take(this, ServerSystem.PetDecompose(ids), "PetDecompose", _ => Pets.Decompose(ids), celebrate: won => Claims.Present(this, won, Leave(ids, won)))
            .Else(this, () => ShowFree(ids));
    }

    public void Btn_OnDescriptionClick() => UIMgr.Instance.ShowTip(UITipId.PetRule, PetRuleTip.Decompose);

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.PetDecompose);

    protected override void OnEnable() => ShowFree([]);

    /// <summary>The cells serve others next time.</summary>
    protected override void OnDisable()
    {
        foreach (var (_, cell) in cells)
        {
            // A shrinking that still runs would overwrite the scale, so it is stopped first.
            cell.Stop();
            cell.Scale = new(1);
        }
    }

    /// <summary>
    /// The row's own shards plus those spent on its levels.
    /// </summary>
    private static int PiecesOf(PetRecord pet) => pet.Row!.decomposePiece + ConfigAssetsMgr.Instance._petLevelConfig.Spent(pet.lv);

    /// <param name="picked">Those that he still has stay picked.</param>
    private void ShowFree(List<int> picked)
    {
        isLeaving = false;
        shown = PetOrder.Sort(Pets.petDic.Values.Where(Pets.IsFree));
        tobeList.Clear();
        tobeList.AddRange(picked.Where(id => shown.Exists(pet => pet.id == id)));
        foreach (var filter in qualityList)
        {
            var same = shown.FindAll(pet => pet.Row!.quality == filter.m_Quality);
            // TrueForAll is true for an empty list, so the first argument has to tell that there
            // are such pets at all.
            filter.InitData(same.Count > 0, same.TrueForAll(pet => tobeList.Contains(pet.id)));
        }
        groupTrans.ToTop();
        Refresh();
    }

    private void Refresh()
    {
        cells.Clear();
        groupTrans.Show(shown.Count, (cell, i) =>
        {
            cell.Get<UIPetPickItem>()!.Show(shown[i], tobeList.Contains(shown[i].id));
            // The same cell can be filled again for another pet; its former entry must go, or
            // Leave would shrink the wrong one.
            cells.RemoveAll(known => known.Cell == cell);
            cells.Add((shown[i].id, cell));
        });
        pieceText.text = Common.ConvertIntToString(shown.Where(pet => tobeList.Contains(pet.id)).Sum(PiecesOf));
        buttonImage.grey = tobeList.Count == 0;
        buttonImage.Node.Get<Button>()!.usable = tobeList.Count > 0;
    }

    /// <summary>They go one after the other, each in a puff; then the dialog does.</summary>
    private IEnumerator<Wait> Leave(List<int> ids, List<PropItem> won)
    {
        isLeaving = true;
        // ToList takes a snapshot, because cells may be refilled during the waits. At most 12
        // puffs at 0.07 s plus the final 0.3 s make about 1.14 s, however many pets go.
        foreach (var (_, cell) in cells.Where(known => ids.Contains(known.Id)).Take(MostPuffs).ToList())
        {
            // The puff hangs beside the cell and not in it, or it would shrink along with it.
            var puff = puffGo.Model.Copy(cell.Parent!, false);
            puff.Area!.Anchor = cell.Area!.Anchor;
            puff.Area.Offset = cell.Area.Offset;
            puff.On = true;
            puff.Motion().Real().Wait(0.6f).Then(puff.Destroy);
            cell.Motion().Real().ScaleTo(0, 0.18f);
            SoundSys.Instance?.PlaySoundByType(SoundType.PropItemShow);
            yield return Wait.Real(Puff);
        }
        yield return Wait.Real(0.3f);
        Btn_OnCloseClick();
        Claims.Celebrate(won);
    }
}
