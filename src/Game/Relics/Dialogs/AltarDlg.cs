/*
 * Shows the altar's present values, the gain of the next level and its price, and sends the
 * request to raise it. The click changes nothing on the screen by itself: once the request
 * succeeds, AltarDataMgr raises its level event, and Rise redraws the dialog and plays the
 * effects. A null price marks the last level throughout.
 */
namespace Tovik.Game;

/// <summary>What the altar gives at its level, what the next one adds, and what that costs.</summary>
public sealed class AltarDlg : Component
{
    private const int PerMinuteText = 9515035;

    public Text lvText = null!;
    public Text powerText = null!;
    public Text hpText = null!;
    public Text bluePoolText = null!;
    public Text blueRecoverText = null!;
    public Template itemGo = null!;
    public Node groupTrans = null!;
    public List<UICurrencyPayShow> payShowList = [];
    public Node levelUpBtnGo = null!;
    public Node fullGo = null!;
    public Flourish levelUpEffect = null!;
    public Clip levelUpClip = null!;

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    private static AltarConfig Config => ConfigAssetsMgr.Instance._AltarConfig;

    public void Refresh()
    {
        // The row after the present one is read at the last level too, because Step's arguments
        // are evaluated before it looks at the price. The indexer therefore has to return a row
        // there as well.
        var (row, next, price) = (Config[Altar.altarLv], Config[Altar.altarLv + 1], Config.LevelPrice(Altar.altarLv));
        lvText.text = "Lv." + Altar.altarLv;
        powerText.text = Step(row.power, next.power);
        hpText.text = Step(row.hp, next.hp);
        bluePoolText.Write(row.bluePower);
        blueRecoverText.text = LanguageMgr.Format(PerMinuteText, row.grow);
        UIEntryShowItem.Fill(groupTrans, itemGo, Config.Perks(), Altar.altarLv);
        UICurrencyPayShow.Show(payShowList, price);
        levelUpBtnGo.On = price != null;
        fullGo.On = price == null;

        // With 100 now and 120 next, it writes 100 followed by the gain of 20; at the last level
        // just the 100.
        string Step(int now, int then) =>
            Common.ConvertIntToString(now) + (price == null ? "" : " " + PerkText.Gain(then - now));
    }

    public void Btn_OnLevelUpClick()
    {
        // Refresh switches the button off at the last level, so its state also serves as the guard
        // here.
        if (levelUpBtnGo.On && UICurrencyPayShow.Allow(payShowList))
            AltarRequests.RaiseAltar();
    }

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.Altar);

    protected override void OnEnable()
    {
        Altar.OnAltarLevelUpAction += Rise;
        Refresh();
    }

    protected override void OnDisable() => Altar.OnAltarLevelUpAction -= Rise;

    private void Rise()
    {
        Refresh();
        levelUpEffect.Play();
        levelUpEffect.Node.Parent!.Motion().Real().ScaleTo(1.15f, 0.12f).ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        SoundSys.Instance?.PlayerSoundEffect(levelUpClip);
    }
}
