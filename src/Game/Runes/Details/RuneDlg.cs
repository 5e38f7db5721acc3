namespace Tovik.Game;

/// <summary>One owned rune: put it on, take it off or exchange it. The argument is "slot/unique id", with slot 0 for the bag.</summary>
public sealed class RuneDlg : UIScreen<string>
{
    private const int NoSlotText = 2000007;
    private const int SameWeaponText = 2000008;

    public UIRuneCard card = null!;
    public Node wearUpGo = null!;
    public Node wearDownGo = null!;
    public Node exchangeGo = null!;
    public Clip WearUpClip = null!;

    private int m_OnlyId;
    private int m_Position;

    private static RuneDataMgr Runes => RuneDataMgr.Instance;

    public static void Open(int position, int onlyId) => UIMgr.Instance.ShowDlg(UIDlgId.Rune, $"{position}/{onlyId}");

    /// <summary>Tells the player when another slot has a rune of that weapon.</summary>
    public static bool RefusesSecond(RuneInfo row, int position)
    {
        var isSecond = Runes.CheckTheSameWearRune(row.skillId, position);
        if (isSecond)
            Toast.Refuse(SameWeaponText);
        return isSecond;
    }

    /// <summary>For a worn rune it opens the list of those that could take its place.</summary>
    public void Btn_OnWearUpClick()
    {
        if (m_Position > 0)
        {
            UIMgr.Instance.ShowTip(UITipId.RuneChange, m_Position);
            Hide();
            return;
        }
        var row = Runes.GetRuneRecord(m_OnlyId).Row!;
        var slot = Runes.GetNoneWearSlot(row.type);
        if (slot == 0)
            Toast.Refuse(NoSlotText);
        if (slot == 0 || RefusesSecond(row, 0))
            return;
        Runes.OnWearUp(slot, m_OnlyId);
        WearClick(slot);
        Runes.OnWearUpEffectAtion.Raise(m_OnlyId);
    }

    public void Btn_OnWearDownClick()
    {
        Runes.OnWearDown(m_OnlyId);
        WearClick(m_Position);
    }

    protected override void OnEnable() => Runes.OnRefreshRuneAction += InitInfo;

    protected override void OnDisable() => Runes.OnRefreshRuneAction -= InitInfo;

    protected override void SetParams(string argument)
    {
        var numbers = argument.Split('/');
        (m_Position, m_OnlyId) = (Common.ParseInt(numbers[0]), Common.ParseInt(numbers[1]));
        InitInfo();
    }

    private void InitInfo()
    {
        // It has been moved, or a list has taken it away.
        if (Runes.GetRuneDic().GetValueOrDefault(m_OnlyId) is not { Row: { } row } rune || rune.positionId != m_Position)
        {
            Hide();
            return;
        }
        card.Show(row);
        wearUpGo.On = m_Position <= 0;
        wearDownGo.On = exchangeGo.On = m_Position > 0;
    }

    /// <summary>The news of the change closes the dialog too.</summary>
    private void WearClick(int slot)
    {
        Runes.ReportSlot(slot);
        SoundSys.Instance?.PlayerSoundEffect(WearUpClip);
    }
}
