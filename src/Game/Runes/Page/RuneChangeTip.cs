/*
 * Offers the unworn runes that fit one slot and puts the chosen one on. SetParams stores the slot
 * and CreateRune draws the list, again after each rune refresh while the tip is enabled. A line's
 * button comes back through OnWearUp, which changes the slot, reports it, hides the tip and then
 * raises the wear effect.
 */
namespace Tovik.Game;

/// <summary>Lists the runes that can go into one slot, below the one that is in it.</summary>
public sealed class RuneChangeTip : UIScreen<int>
{
    /// <summary>What the list gives up for the worn rune.</summary>
    private const float ShowItemHeight = 252;

    public UIRuneChangeItem showItem = null!;
    public CellList runeList = null!;
    public Clip WearUpClip = null!;

    private int m_Position;
    private float fullHeight;

    private static RuneDataMgr Runes => RuneDataMgr.Instance;

    public void OnWearUp(int onlyId)
    {
        // The slot itself is passed along, so that the check is made with regard to the slot being
        // filled.
        if (RuneDlg.RefusesSecond(Runes.GetRuneRecord(onlyId).Row!, m_Position))
            return;
        Runes.OnWearUp(m_Position, onlyId);
        // The list stays as it was while the tip fades.
        Runes.OnRefreshRuneAction -= CreateRune;
        Runes.ReportSlot(m_Position);
        Hide();
        SoundSys.Instance?.PlayerSoundEffect(WearUpClip);
        Runes.OnWearUpEffectAtion.Raise(onlyId);
    }

    /// <summary>
    /// Measured once, before CreateRune first shrinks the list; measuring later could take the
    /// reduced height for the full one.
    /// </summary>
    protected override void OnWake() => fullHeight = runeList.Node.Area!.Size.Y;

    protected override void OnEnable() => Runes.OnRefreshRuneAction += CreateRune;

    protected override void OnDisable() => Runes.OnRefreshRuneAction -= CreateRune;

    protected override void SetParams(int position)
    {
        m_Position = position;
        runeList.ToTop();
        CreateRune();
    }

    private void CreateRune()
    {
        var worn = Runes.GetWearByPosition(m_Position);
        showItem.Node.On = worn != 0;
        if (worn != 0)
            showItem.InitData(worn, this, isShow: true, isChange: false);
        var area = runeList.Node.Area!;
        // Worked out from the full height each time, so repeated refreshes do not add up: 800
        // becomes 548 with a worn rune and 800 again without.
        area.Size = area.Size with { Y = worn != 0 ? fullHeight - ShowItemHeight : fullHeight };
        var fitting = RuneOrder.Sort(Runes.GetRuneDic().Values.Where(rune => rune is { positionId: 0, Row: { } row } && Runes.Fits(row, m_Position)));
        runeList.Show(fitting.Count, (cell, i) => cell.Get<UIRuneChangeItem>()!.InitData(fitting[i].onlyId, this, isShow: false, isChange: worn != 0));
    }
}
