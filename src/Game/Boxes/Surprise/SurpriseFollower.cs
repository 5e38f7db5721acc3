namespace Tovik.Game;

/// <summary>A box that follows a discount box, a day or two later. A tap shows what is in it.</summary>
public sealed class SurpriseFollower : Component
{
    private const int AllDoneText = 7010004;
    private const int NotYetText = 9010000;
    private const int TakenText = 9010020;
    private const int TomorrowText = 9010054;

    public BoxBurst burst = null!;

    /// <summary>One for each tier.</summary>
    public List<Picture> giftList = [];
    public Node lightGo = null!;
    public Node openBtn = null!;
    public Node waitGo = null!;
    public Text waitText = null!;

    private BoxTip? boxTip;
    private int boxId;

    /// <param name="box">The one that is owed, or was taken last.</param>
    /// <param name="next">The one that would come otherwise.</param>
    public void Init(SurpriseBoxEntry? box, int next, BoxTip tip)
    {
        (boxId, boxTip) = (box?.boxId ?? next, tip);
        burst.boxImage!.picture = giftList[(boxId - SurprisedBoxInfo.FirstTier) % giftList.Count];
        openBtn.On = lightGo.On = box?.pickupState == SurpriseBoxEntry.Ready;
        waitGo.On = !openBtn.On;
        waitText.Show(box switch
        {
            null => NotYetText,
            { pickupState: SurpriseBoxEntry.Taken } => (boxId - SurprisedBoxInfo.FirstTier) % giftList.Count == giftList.Count - 1 ? AllDoneText : TakenText,
            { boxType: (int)SurpriseKind.NextDay } => TomorrowText,
            _ => NotYetText,
        });
    }

    public void Btn_OnOpenClick()
    {
        var id = boxId;
        if (!burst.IsBusy)
            Claims.Take(this, ServerSystem.BuyBox($"{id}"), "SurpriseEveryDayBox", _ => SurpriseBoxDataMgr.Instance.BuyBoxBack(id), celebrate: burst.Celebrate);
    }

    public void BtnOnClick() => boxTip?.Show(Node, ConfigAssetsMgr.Instance._surprisedBoxConfig[boxId].Contents);
}
