/*
 * Runs the renaming part of the tip. Btn_OnChangeNamePanelClick opens the panel, Btn_OnInPutClick
 * checks the text and Rename sends it; the answer writes the name and its time into Profile.
 * RefreshNameInfo then shows the free button, the paid one or the countdown, and OnFrame repeats
 * it until the wait is over.
 */
namespace Tovik.Game;

// The name: the first change is free, later ones cost diamonds, and a day lies between two.
public sealed partial class RoleInfoTip
{
    private const int MaxCharLeng = RoleName.MostPlaces;
    private const int NewName = 0;
    private const int TakenText = 1052012;
    private const int EmptyText = 9513109;

    public Node namePanelGo = null!;
    public Node nameField = null!;
    public Text placeholderText = null!;
    public Node freeBtnGo = null!;
    public Node payBtnGo = null!;
    public Text priceText = null!;
    public Node countDownGo = null!;
    public Text countDownText = null!;

    private InputField field = null!;
    /// <summary>
    /// The wait as last drawn; 0 means that no countdown is running.
    /// </summary>
    private int seconds;

    private static int nameDiamond => Tables.GetCommonParam().NameChangeCost;

    /// <summary>Until the next change.</summary>
    private static int WaitSeconds => (int)Math.Clamp(Math.Ceiling((Record.expireTime.ToUniversalTime() + RoleName.Wait - GeneralActivityControl.Instance.ServerNow).TotalSeconds), 0, RoleName.Wait.TotalSeconds);

    public void Btn_OnChangeNamePanelClick(bool isOpen)
    {
        // The assignment also shows or hides the panel; on closing, the field is left as it is.
        if (!(namePanelGo.On = isOpen))
            return;
        (placeholderText.text, field.Value) = (Record.name, "");
        field.Writing = WaitSeconds == 0;
    }

    public void Btn_OnInPutClick(bool isFree)
    {
        if (WaitSeconds > 0)
            return;
        var (name, price) = (field.Value, isFree ? 0 : nameDiamond);
        // Diamonds are checked first, then the name; the player's own present name is refused as
        // taken without asking the server.
        if (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond) < price)
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, "Rename");
        else if (name == Record.name)
            Toast.Refuse(TakenText);
        else if (!RoleName.IsValid(name))
            Toast.Refuse(EmptyText);
        else
            Rename(name, price);
    }

    protected override void OnWake()
    {
        priceText.text = $"x{nameDiamond}";
        field = nameField.Get<InputField>()!;
        field.limit = MaxCharLeng / 2;
        // Goes through the whole text at each change, so pasted letters that are not allowed or
        // that no font has drop out too.
        field.Changed += text => field.Value = string.Concat(text.Where(letter => RoleName.IsAllowed(letter) && Fonts.Find(letter, "") != null));
    }

    protected override void OnFrame()
    {
        // Redraws once for each new second. The redraw that reaches 0 brings the buttons back and
        // ends the counting.
        if (seconds > 0 && seconds != WaitSeconds)
            RefreshNameInfo();
    }

    /// <summary>
    /// The avatar and its frame go along unchanged, since the same request carries all three.
    /// </summary>
    private void Rename(string name, int price) => Claims.Take(this, ServerSystem.ReviseRoleData(Record.avatarId, Record.avatarFrameId, name, NewName), "Rename",
        reply => Profile.WriteRoleName(name, reply.expireTime), () =>
        {
            namePanelGo.On = false;
            RefreshNameInfo();
        })
        .Else(outcome =>
        {
            if (outcome.Message == Answer.NameTaken)
                Toast.Refuse(TakenText);
        });

    private void RefreshNameInfo()
    {
        (nameText.text, seconds) = (Record.name, WaitSeconds);
        var isFirst = Record.exchangNameNum <= 0;
        (freeBtnGo.On, payBtnGo.On, countDownGo.On) = (seconds == 0 && isFirst, seconds == 0 && !isFirst, seconds > 0);
        // 3725 seconds are written as 01:02:05.
        countDownText.text = $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";
    }
}
