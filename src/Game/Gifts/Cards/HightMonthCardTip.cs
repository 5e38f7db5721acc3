using System.Numerics;

namespace Tovik.Game;

/// <summary>The cards, where somebody wanted what they bring: no videos, or a faster run. A run waits meanwhile, and goes on as it was.</summary>
public sealed class HightMonthCardTip : UIScreen<string>
{
    private const float Admired = 0.9f;

    public List<UIMonthCardItem> cardItemList = [];

    // What he had wanted.
    public Node freeAdGo = null!;
    public Node addGo = null!;

    /// <summary>Where the cards stand; the last is the middle, before the others.</summary>
    private List<(Vector2 Offset, Vector3 Scale)> places = [];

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
        Present(addGo.On ? MonthInfo.SpeedPerk : MonthInfo.VideoPerk);
        isPause = bool.Parse(parts[0]);
        if (isPause)
        {
            (foundPlaying, foundScale) = (GameManager.Instance.IsPlaying, GameTime.Scale);
            GameManager.Instance.PauseGame();
            GameManager.Instance.SetTimeScale_Force(0);
        }
        TAStatisticsControl.Instance.DoStatistics_WindowShow(nameof(HightMonthCardTip));
    }

    protected override void OnWake() => places = cardItemList.ConvertAll(card => (card.Node.Area!.Offset, card.Node.Scale));

    /// <summary>Puts the card that brings what he had wanted into the middle, with that line lit.</summary>
    private void Present(int perk)
    {
        var order = cardItemList.OrderBy(card => card.Light(perk)).ToList();
        for (var place = 0; place < order.Count; place++)
        {
            var node = order[place].Node;
            (node.Area!.Offset, node.Scale) = places[place];
            node.Index = place;
        }
    }
}
