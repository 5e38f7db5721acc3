namespace Tovik.Game;

/// <summary>A cleared box stage: fight again, or mop it up.</summary>
public sealed class BoxStageStartDlg : UIScreen<UILevelAtBox>
{
    private const int FreePlacesText = 9655021;
    private const int UsedUpText = 6020006;
    private const int TodayText = 1012012;
    private const int TomorrowText = 9010054;

    public Text nameText = null!;

    /// <summary>The eight places: a question mark where a box can still be won, a cross where one lies.</summary>
    public List<UIPlayWindowBoxShow> boxList = [];
    public Text placesText = null!;
    public Text leftText = null!;
    public UIPriceButton mopUpBtn = null!;

    private UILevelAtBox lab = null!;
    private MopUp? kind;

    private static BoxStageDataMgr Boxes => BoxStageDataMgr.Instance;

    public void Btn_OnStartClick() => UILevelAtBox.WithRoom(lab.BoxGameContinue);

    public void Btn_OnMopUpClick()
    {
        if (kind == null)
            Toast.Refuse(UsedUpText);
        else if (!mopUpBtn.Price.IsMet)
            Pay();
        else
            UILevelAtBox.WithRoom(Pay);
    }

    public void Btn_OnCloseClick() => Hide();

    /// <summary>Midnight and a lost answer change what the next mop-up costs.</summary>
    protected override void OnEnable() => Boxes.OnMopUpRefreshAction += Refresh;

    protected override void OnDisable() => Boxes.OnMopUpRefreshAction -= Refresh;

    protected override void SetParams(UILevelAtBox argument)
    {
        lab = argument;
        nameText.text = StageText.Numbered(lab.GetCurSelectChapter, ConfigAssetsMgr.Instance._boxStageConfig[lab.GetCurSelectChapter]);
        Refresh();
    }

    private void Refresh()
    {
        kind = Boxes.NextMopUp();
        var left = kind is { } way ? Boxes.MopUpsLeft(way) : 0;
        mopUpBtn.Show(kind switch
        {
            MopUp.Video => Price.Video(AdLocation.MopUp),
            MopUp.Diamond => Price.Of((int)Enums.CurrencyType.Diamond, ConfigAssetsMgr.Instance.MopUpPrice(Boxes.muRecord.diamondNum)),
            _ => Price.Free,
        }, isOver: kind == null);
        // There is no next one, so it has no price.
        if (kind == null)
            mopUpBtn.priceText.Show(TomorrowText);
        leftText.text = $"{LanguageMgr.GetMessageByTextId(TodayText)}{left}";
        var free = Math.Max(0, TimeBoxEntry.Places - Boxes.HaveBoxNumber());
        placesText.text = LanguageMgr.Format(FreePlacesText, free, TimeBoxEntry.Places);
        for (var i = 0; i < boxList.Count; i++)
            boxList[i].SetBox(i < free);
    }

    /// <summary>In the way that is offered by now: the warning about few places may have stayed open over midnight.</summary>
    private void Pay()
    {
        if (kind is { } way)
            mopUpBtn.Pay(() => Ask(way));
    }

    private Request Ask(MopUp way)
    {
        List<PropItem> won = [];
        var stageId = lab.GetCurSelectChapter;
        return ServerSystem.BoxStageMopUp(stageId, way).Tagged("MopUp").Ask(reply =>
        {
            won = reply.boxList.ConvertAll(box => new PropItem { itemId = box.boxId, number = 1 });
            Boxes.MoppedUp(way, stageId, reply.boxList);
        }).Then(() => Claims.Celebrate(won));
    }
}
