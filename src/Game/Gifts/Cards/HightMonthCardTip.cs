namespace Tovik.Game;

/// <summary>The cards, where somebody wanted what they bring: no videos, or a faster run. A run waits meanwhile, and goes on as it was.</summary>
public sealed class HightMonthCardTip : UIScreen<string>
{
    private const float Admired = 0.9f;

    public List<UIMonthCardItem> cardItemList = [];

    // What he had wanted.
    public Node freeAdGo = null!;
    public Node addGo = null!;

    private bool isPause;

    // A screen below may have stopped the run already.
    private bool foundPlaying;
    private float foundScale;

    public void Btn_OnCloseClick()
    {
        if (isPause)
        {
            isPause = false;
            GameManager.Instance.SetTimeScale_Force(foundScale);
            GameManager.Instance.IsPlaying = foundPlaying;
        }
        Hide();
    }

    /// <param name="wish">Whether a run has to wait, and "freeAd" or "addSpeed".</param>
    protected override void SetParams(string wish)
    {
        var parts = wish.Split(',');
        (freeAdGo.On, addGo.On) = (parts[1] == "freeAd", parts[1] == "addSpeed");
        foreach (var card in cardItemList)
            card.InitData("CardTip", () => Delay.DelayInvoke(this, Btn_OnCloseClick, Admired, false));
        isPause = bool.Parse(parts[0]);
        if (isPause)
        {
            (foundPlaying, foundScale) = (GameManager.Instance.IsPlaying, GameTime.Scale);
            GameManager.Instance.PauseGame();
            GameManager.Instance.SetTimeScale_Force(0);
        }
        TAStatisticsControl.Instance.DoStatistics_WindowShow(nameof(HightMonthCardTip));
    }
}
