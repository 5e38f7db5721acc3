/*
 * Sells the privilege and hands out its daily box. Refresh draws everything from Boxes.priRecord:
 * the buy button without the privilege, the claim button while today's box waits, and the claimed
 * mark after that. A purchase comes back through OnBuyPrivilegeAction, while a claim brings its
 * own Refresh.
 */
namespace Tovik.Game;

/// <summary>The privilege of the box stages: its four benefits, its days, and the box of today.</summary>
public sealed class PetPrivilegeDlg : Component
{
    private const int LastsText = 6010003;
    private const int DailyText = 9655030;

    public Text cdText = null!;
    public List<Text> privilegeTextList = [];
    public Image boxImage = null!;
    public Text boxText = null!;
    public Node getBtnGo = null!;
    public Node usedGetBtnGo = null!;
    public UIPriceButton buyBtn = null!;

    private static BoxStageDataMgr Boxes => BoxStageDataMgr.Instance;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void Btn_OnBuyClick() => WindowNodeControl.Instance!.Buy(BoxRules.Privilege, "PetPrivilege");

    public void Btn_OnGetClick()
    {
        // The daily box is not asked for without a free pet cell. GetPrivilegeAward does not raise
        // OnBuyPrivilegeAction, so Refresh is handed to Claims.Take; without it the claim button
        // would stay.
        if (PetDataMgr.Instance.ResidueCellNum() <= 0)
            UIMgr.Instance.ShowTip(UITipId.PetCellResidue);
        else
            Claims.Take(this, ServerSystem.PetPrivilege_Reward(), "OpenPetPrivilegeBox", _ => Boxes.GetPrivilegeAward(), Refresh, won => OpenBoxInfo.Show(BoxRules.DailyBox, won));
    }

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.PetPrivilege);

    protected override void OnEnable()
    {
        Boxes.OnBuyPrivilegeAction += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Boxes.OnBuyPrivilegeAction -= Refresh;

    private void Refresh()
    {
        var mine = Boxes.priRecord;
        cdText.text = mine.isOpen ? StageText.DaysLeft(mine.dayNum) : LanguageMgr.GetMessageByTextId(LastsText);
        for (var i = 0; i < privilegeTextList.Count; i++)
        {
            // The table counts its perks from 1, the list from 0: the first text shows perk 1. The
            // table needs a row for each text in the list.
            var perk = Tables._PetPrivilegeConfig.GetInfo(i + 1)!;
            privilegeTextList[i].text = LanguageMgr.Format(perk.desId, perk.value);
        }
        boxText.text = LanguageMgr.Format(DailyText, LanguageMgr.GetMessageByTextId(Tables._petBoxConfig[BoxRules.DailyBox].nameLanguageId));
        (buyBtn.Node.On, getBtnGo.On, usedGetBtnGo.On) = (!mine.isOpen, Boxes.IsPrivilegeBoxWaiting(), mine.isOpen && !Boxes.IsPrivilegeBoxWaiting());
        buyBtn.Show(Price.Money(BoxRules.Privilege));
        // Reads the state set just above, so the box moves only while it can be claimed.
        if (getBtnGo.On)
            boxImage.Get<Animator>()!.CrossFade("Chapter_BoxIcon");
        else
            boxImage.Get<Animator>()!.Stop();
    }
}
