namespace Tovik.Game;

/// <summary>The end of a challenge. It brings nothing but its chest, which lights up once the server has the result.</summary>
public sealed class ChallengeResultDlg : RunEndDlg
{
    private const float HomeAfter = 0.8f;

    public ChallengeChests chests = null!;

    protected override PropTriggerType? Occasion => null;

    protected override void Show()
    {
        base.Show();
        Delay.DelayInvoke(this, ShowReturnBtn, HomeAfter, false);
    }

    protected override void ShowReport()
    {
        base.ShowReport();
        chests.Show(Result.curChapter);
    }
}
