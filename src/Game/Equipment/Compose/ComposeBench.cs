namespace Tovik.Game;

/// <summary>
/// A merge dialog: the player picks a master from the list, and then the materials that fit it. What the things are, and what
/// becomes of them, is said by the dialog that derives from it; here they are unique ids.
/// </summary>
public abstract class ComposeBench : Component
{
    private const int AttackText = 2010003;
    private const int HealthText = 2010004;
    private const int AtTheTopText = 9512017;
    private const int NothingAlikeText = 9520003;

    public CellList list = null!;

    /// <summary>In the order of their ids.</summary>
    public List<UIComposeItem> composeItemList = [];
    public Node composeBtnGo = null!;
    public Image fastComposeImage = null!;
    public Node hintEmptyGo = null!;
    public Node destribeGo = null!;
    public Node assistantGo = null!;
    public Text addText = null!;
    public Text nowAddText = null!;
    public Text nextAddText = null!;

    /// <summary>The perk that a merge wins, for things that have any.</summary>
    public Text? entryText;

    private readonly List<int> curSelectList = [];
    private List<int> shown = [];
    private int maxSelectNum;

    /// <summary>The master, then the materials as they were picked.</summary>
    public IReadOnlyList<int> Picked => curSelectList;

    protected bool IsFull => curSelectList.Count > 0 && curSelectList.Count >= maxSelectNum;

    protected abstract bool CanFastCompose { get; }

    /// <summary>Whether there is something to merge at once; else the player is told.</summary>
    protected bool AllowsFastCompose()
    {
        if (CanFastCompose)
            return true;
        Toast.Refuse(NothingAlikeText);
        return false;
    }

    /// <summary>A tap on a cell of the list.</summary>
    public void Toggle(int onlyId)
    {
        if (IsAtTheTop(onlyId))
        {
            Debugger.Log("最高级别...");
            Toast.Refuse(AtTheTopText);
        }
        else if (CheckSelectId(onlyId) is > 0 and var place)
            OnCanelClick(place);
        else
            OnSelectClick(onlyId);
    }

    public void OnSelectClick(int onlyId)
    {
        if (curSelectList.Count == 0)
        {
            maxSelectNum = MaterialCount(onlyId) + 1;
            MoveUpCompose(onlyId);
        }
        else if (IsFull || !Fits(curSelectList[0], onlyId))
            return;
        curSelectList.Add(onlyId);
        RefreshAllComposeList();
        // The list has a new order: keys go on with the first material, if there is one.
        if (curSelectList.Count == 1)
            list.LeadKeys(shown.Count > 1 && Fits(onlyId, shown[1]) ? 1 : 0);
        composeItemList[curSelectList.Count].cellGo.Motion().Real().ScaleTo(1.18f, 0.08f).ScaleTo(1, 0.14f);
    }

    /// <summary>Takes out what lies on a place of the bench; with the master goes everything.</summary>
    public void OnCanelClick(int id)
    {
        if (id < 1 || id > curSelectList.Count)
            return;
        if (id == 1)
        {
            InitComposeList();
            return;
        }
        curSelectList.RemoveAt(id - 1);
        RefreshAllComposeList();
    }

    /// <summary>Its place on the bench, or 0.</summary>
    public int CheckSelectId(int onlyId) => curSelectList.IndexOf(onlyId) + 1;

    public void Btn_OnReturnClick() => Node.On = false;

    protected override void OnEnable() => InitComposeList();

    /// <summary>Clears the bench and lists everything anew, first what can be merged.</summary>
    protected void InitComposeList()
    {
        curSelectList.Clear();
        list.ToTop();
        RefreshEquipmentInfo();
    }

    /// <summary>What is owned has changed. The bench stays as long as all that lies on it is still there and fits.</summary>
    protected void RefreshEquipmentInfo()
    {
        shown = [.. Sorted().OrderByDescending(HasMaterials)];
        if (!StillFits())
            curSelectList.Clear();
        if (curSelectList is [var master, ..])
            MoveUpCompose(master);
        fastComposeImage.grey = !CanFastCompose;
        RefreshAllComposeList();
    }

    /// <summary>The value now and after the merge, and the perk that is won, if any.</summary>
    protected void ShowGain(bool isAttack, int now, int next, List<int> perksNow, List<int> perksNext)
    {
        ShowValue(isAttack, now, next);
        entryText!.Node.On = perksNext.Count > perksNow.Count;
        if (entryText.Node.On)
            entryText.text = PerkText.Of(perksNext[^1], PerkText.Accent);
    }

    protected void ShowValue(bool isAttack, int now, int next)
    {
        addText.Show(isAttack ? AttackText : HealthText);
        nowAddText.text = Common.ConvertIntToString(now);
        nextAddText.text = Common.ConvertIntToString(next);
    }

    /// <summary>After a merge: clears the bench and presents what came of it, if anything did.</summary>
    /// <param name="made">The argument of the tip, once the answer is there; null for nothing.</param>
    protected void Present(Request merge, UITipId tip, Func<Params?> made) => merge.Then(this, () =>
    {
        InitComposeList();
        if (made() is { } argument)
            UIMgr.Instance.ShowTip(tip, argument);
    }).Else(this, RefreshEquipmentInfo);

    /// <summary>All that is owned, the best first.</summary>
    protected abstract IEnumerable<int> Sorted();

    protected abstract bool HasMaterials(int onlyId);

    protected abstract bool IsAtTheTop(int onlyId);

    protected abstract bool IsWorn(int onlyId);

    protected abstract bool Fits(int master, int material);

    protected abstract int MaterialCount(int master);

    protected abstract void ShowOwned(Node cell, int onlyId);

    protected abstract void ShowWanted(Node cell, int master);

    /// <summary>Draws what the master will be into a cell, and what it gains beside it.</summary>
    protected abstract void ShowResult(Node cell, int master);

    private bool StillFits() => curSelectList is not [var master, .. var materials] ||
        curSelectList.TrueForAll(shown.Contains) && maxSelectNum == MaterialCount(master) + 1 && materials.TrueForAll(id => Fits(master, id));

    private void MoveUpCompose(int master)
    {
        // The master leads, else tapping three equal cells in a row would hit it again. The cheapest materials follow.
        var fits = shown.Where(id => id != master).ToLookup(id => Fits(master, id));
        shown = [master, .. fits[true].Reverse(), .. fits[false]];
        if (curSelectList.Count == 0)
            list.ToTop();
    }

    private void RefreshAllComposeList()
    {
        var isEmpty = curSelectList.Count == 0;
        hintEmptyGo.On = isEmpty;
        destribeGo.On = assistantGo.On = !isEmpty;
        composeBtnGo.On = IsFull;
        composeItemList.ForEach(RefreshSelect);
        list.Show(shown.Count, (cell, i) =>
        {
            var (id, isPicked) = (shown[i], curSelectList.Contains(shown[i]));
            ShowOwned(cell, id);
            cell.Find<UIComposeMarks>()!.Show(id, IsWorn(id), isPicked, !isEmpty && !isPicked && !Fits(curSelectList[0], id), isEmpty && HasMaterials(id));
        });
    }

    private void RefreshSelect(UIComposeItem slot)
    {
        var (place, count) = (slot.composeId, curSelectList.Count);
        slot.Node.On = place <= Math.Max(maxSelectNum, 1);
        slot.cellGo.On = count > 0;
        slot.maskGo.On = count > 0 && place > count;
        slot.onWearGo.On = place > 0 && place <= count && IsWorn(curSelectList[place - 1]);
        if (count == 0)
            return;
        if (place == 0)
            ShowResult(slot.cellGo, curSelectList[0]);
        else if (place <= count)
            ShowOwned(slot.cellGo, curSelectList[place - 1]);
        else
            ShowWanted(slot.cellGo, curSelectList[0]);
    }
}
