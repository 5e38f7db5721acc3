/*
 * Shows how full the golden egg is and lets him open it once it is full. Refresh draws it all, on
 * enabling and whenever the box manager raises OnTimeBoxRefreshAction. Opening goes to the server
 * through Claims.Take; the reply is booked with Boxes.OpenGoldEgg, which raises that same event,
 * and Hatch then shows the pet that was won.
 */
namespace Tovik.Game;

/// <summary>The golden egg, and the pets of which one hatches when it is full.</summary>
public sealed class GoldEggDlg : Component
{
    public UIGoldEgg egg = null!;
    public Text timeText = null!;
    public Image fillImage = null!;
    public Text fillText = null!;

    /// <summary>It can be opened; it fills; it was opened this week.</summary>
    public Node openBtnGo = null!;
    public Node progressGo = null!;
    public Node usedGetGo = null!;
    public Node parentGroup = null!;
    public Template itemGo = null!;

    /// <summary>The pet that has just hatched.</summary>
    public Node openEggPanel = null!;
    public UIPetFigure figure = null!;
    public Text petText = null!;
    public Clip openClip = null!;

    private static BoxStageDataMgr Boxes => BoxStageDataMgr.Instance;

    public void Btn_OnOpenClick()
    {
        // Asked before IsFull, because opening raises openNum and leaves the score as it is: an
        // egg opened this week still counts as full.
        if (Boxes.geRecord.openNum > 0)
            Debugger.Log("开启金蛋超过1");
        else if (!Boxes.geRecord.IsFull)
            Debugger.Log("能量不足");
        else if (PetDataMgr.Instance.ResidueCellNum() <= 0)
            UIMgr.Instance.ShowTip(UITipId.PetCellResidue);
        else
            Claims.Take(this, ServerSystem.OpenGoldEgg(), "GoldEgg", reply => Boxes.OpenGoldEgg(reply.addItems.id), celebrate: won => Hatch(won[0].itemId));
    }

    public void Btn_OnCloseEggClick() => openEggPanel.On = false;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.GoldEgg);

    protected override void OnEnable()
    {
        Boxes.OnTimeBoxRefreshAction += Refresh;
        openEggPanel.On = false;
        // The pets are made on the first enabling and kept, so opening the dialog again does not
        // double them.
        if (parentGroup.Children.Count == 0)
            foreach (var pet in ConfigAssetsMgr.Instance.PetsInEgg())
                itemGo.Make(parentGroup).Get<UIAwardItem>()!.InitDataShow(pet);
        Refresh();
    }

    protected override void OnDisable() => Boxes.OnTimeBoxRefreshAction -= Refresh;

    private void Refresh()
    {
        // Must come first, as the bar below copies its fill from egg.fillImage.
        egg.Refresh();
        timeText.Get<UICountdown>()!.Until(Boxes.geRecord.endsAt);
        (fillImage.fill, fillText.text) = (egg.fillImage.fill, UIGoldEgg.Filled);
        openBtnGo.On = Boxes.IsEggReady();
        usedGetGo.On = Boxes.geRecord.openNum > 0;
        // What remains: IsEggReady needs openNum to be 0, so just one of the three nodes is on.
        progressGo.On = !openBtnGo.On && !usedGetGo.On;
    }

    private void Hatch(int pet)
    {
        openEggPanel.On = true;
        figure.Show(pet);
        petText.text = LanguageMgr.GetMessageByTextId(ConfigAssetsMgr.Instance._petConfig[pet].nameId);
        SoundSys.Instance?.PlayerSoundEffect(openClip);
    }
}
