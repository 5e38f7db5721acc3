/*
 * Keeps the chosen score: a tapped star reports through Refresh, and the confirm button then
 * beckons at zero, or closes, asking for a review first at full score.
 */
namespace Tovik.Game;

/// <summary>Asks how the player likes the game. Who gives all stars is led to the store's review.</summary>
public sealed class FiveStarTip : Component
{
    private const float Beat = 0.07f;

    public List<UIStarScoreItem> starList = [];
    public Image btnImage = null!;

    public int curStar { get; private set; }

    public void Refresh(int star)
    {
        // curStar still holds the old score here, so going from 2 to 5 lights stars 3, 4 and 5
        // after 0, 0.07 and 0.14 seconds.
        foreach (var item in starList)
            item.Light(star >= item.startId, Beat * Math.Max(0, item.startId - curStar - 1));
        curStar = star;
        btnImage.grey = star == 0;
    }

    public void Btn_OnScoreClick()
    {
        if (curStar == 0)
        {
            Debugger.Log("未给评论...");
            foreach (var item in starList)
                item.Beckon(Beat * item.startId);
            return;
        }
        if (curStar == starList.Count)
            SDKControl.Instance.RequestReview();
        Btn_OnCloseClick();
    }

    public void Btn_OnCloseClick() => Get<NewUITip>()!.Hide();

    protected override void OnEnable() => Refresh(0);
}
