/*
 * Shows the stamina held against its maximum, redrawn on PowMgr's refreshEvent, and writes the
 * time to the next point on each frame.
 */
namespace Tovik.Game;

/// <summary>The counter of the stamina, with the time to its next point.</summary>
public sealed class UIPowerShow : CountingShow
{
    private const int FullText = 1012013;

    public Text? timeText;

    protected override int ItemId => PowTip.StaminaItem;

    protected override int Held => PowMgr.Instance.curPow;

    public void Btn_OnClick() => UIMgr.Instance.ShowTip(UITipId.Pow);

    protected override void OnEnable()
    {
        Appear();
        PowMgr.Instance.refreshEvent += Change;
    }

    protected override void OnDisable() => PowMgr.Instance.refreshEvent -= Change;

    protected override void OnFrame()
    {
        // The time label is optional; without it only the counter is shown.
        if (timeText == null)
            return;
        var stamina = PowMgr.Instance;
        // Rounded to whole seconds, so 59.6 is shown as 60.
        var seconds = (int)MathF.Round(stamina.GetPowNumTime);
        Span<char> letters = stackalloc char[Common.LongestNumber];
        // WriteClock fills the stack buffer and returns the length used, which cuts the slice that
        // is written.
        if (stamina.IsCountDown)
            timeText.Write(letters[..Common.WriteClock(seconds, letters)]);
        else
            timeText.Write(LanguageMgr.GetMessageByTextId(FullText));
    }

    protected override string Written(int number) => $"{Common.ConvertIntToString(number)}/{PowMgr.Instance.GetAllPower()}";
}
