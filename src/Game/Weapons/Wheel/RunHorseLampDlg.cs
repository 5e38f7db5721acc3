/*
 * Shows the wheel of a chest and grants what it wins. InitItemList draws lamps, prizes and gold
 * before anything moves, so the spin only plays out a settled result. The start button runs Spin,
 * which ends in Reveal; the skip button goes there directly. Reveal leads to ShowTovik, where Win
 * raises each level and adds its row. The time scale is forced to 0 from OnEnable until
 * Btn_OnHideDlg, so the pauses here go by Wait.Real.
 */
namespace Tovik.Game;

/// <summary>
/// The wheel of a chest: a light runs round sixteen lamps and stops on one, three or five, each a level of something that the
/// hero owns. What is won is drawn as it opens; the levels rise when their cards come.
/// </summary>
public sealed partial class RunHorseLampDlg : UIScreen<int>
{
    private const float SkipAfter = 1.5f;
    private const int GoldSteps = 80;
    private const float GoldPause = 0.05f;

    public Node loadPanel = null!;
    public Node showPanel = null!;

    /// <summary>The lamps in the order in which the light passes them.</summary>
    public List<UIHorseLampItem> itemList = [];
    public Picture normalSelectSp = null!;
    public Picture redSelectSp = null!;

    public Node goldGo = null!;
    public Text goldText = null!;
    public Clip m_audioClip = null!;

    public Node runBtnGo = null!;
    public Node skipBtnGo = null!;
    public Node continueBtnGo = null!;

    public Node showItemGroup = null!;
    public Template showItem = null!;
    public Picture attributeLoadSprite = null!;
    public Picture skillLoadSprite = null!;
    public Picture redSkillLoadSprite = null!;
    public float interivalTime = 0.2f;

    private readonly List<Node> showItemList = [];
    /// <summary>
    /// Indexes of the winning lamps, which are also places in tovikTypeList.
    /// </summary>
    private List<int> targetIdList = [];
    private List<int> tovikTypeList = [];
    private Routine? counting;
    private int goldNum;
    private bool isLastForm;

    private static TovikOptionsMgr Options => TovikOptionsMgr.Instance;

    public void Btn_OnStartRunClick()
    {
        runBtnGo.On = false;
        SoundSys.Instance?.PlayerSoundEffect(m_audioClip);
        Run(OfferSkip());
        Run(Spin());
        counting = UIEffect.ShowCoin(this, goldText, 0, goldNum, GoldSteps, GoldPause);
    }

    public void Btn_OnSkipClick()
    {
        // Has to come first: a Spin left running would start a second Reveal, and ShowTovik would
        // then grant the levels twice.
        StopRoutines();
        foreach (var lamp in itemList)
            lamp.HideAll();
        // Brings the frame and chest to the state that the full spin would have reached.
        SetLightingEffetActive(Grade);
        Run(Reveal(targetIdList));
    }

    public void Btn_OnHideDlg()
    {
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Player.Instance.CelebrateOption(isLastForm);
        Hide();
    }

    protected override void OnEnable()
    {
        GameManager.Instance.SetTimeScale_Force(0);
        GameManager.Instance.PauseGame();
    }

    protected override void SetParams(int number) => InitItemList(number);

    private void InitItemList(int number)
    {
        (loadPanel.On, showPanel.On) = (true, false);
        (runBtnGo.On, skipBtnGo.On) = (true, false);
        SetLightingEffetActive(-1);
        tovikTypeList = Options.HorseLamp(number, out targetIdList);
        for (var i = 0; i < itemList.Count; i++)
        {
            // A lamp shows the level that it would lead to, one above the present one but not
            // beyond RedLevel.
            var next = Math.Min(WeaponSkillInfo.RedLevel, Options.GetSkillNumByType(tovikTypeList[i]) + 1);
            itemList[i].InitData(OptionPicture.Of(tovikTypeList[i], next), i, WeaponSkillInfo.IsLastFormAt(next) ? redSelectSp : normalSelectSp);
        }
        goldGo.On = GameInsideData.Instance.GetCurStageType.PaysFinds();
        // Grade needs targetIdList, so this must follow HorseLamp. One prize gives 100 to 199
        // gold, three give 200 to 299 and five 300 to 399.
        goldNum = goldGo.On ? 100 * (Grade + 1) + Rand.Int(0, 100) : 0;
        goldText.Write(0);
        // The gold is paid here already; the counting after the start is only for show.
        GameInsideData.Instance.AddGameGold(goldNum);
        // Notes the prizes as owed from now until ShowTovik has granted them and clears the note
        // with null.
        GameInsideData.Instance.OweOptions([.. targetIdList.Select(lamp => tovikTypeList[lamp])]);
    }

    private IEnumerator<Wait> OfferSkip()
    {
        yield return Wait.Real(SkipAfter);
        skipBtnGo.On = true;
    }

    private IEnumerator<Wait> ShowTovik()
    {
        (loadPanel.On, showPanel.On, continueBtnGo.On) = (false, true, false);
        // Rows of an earlier opening go first, since the count of the list also numbers the new
        // rows.
        foreach (var row in showItemList)
            row.Destroy();
        showItemList.Clear();
        isLastForm = false;
        foreach (var lamp in targetIdList)
            Win(tovikTypeList[lamp]);
        GameInsideData.Instance.OweOptions(null);
        // Five prizes at 0.2 seconds hold the button back for one second.
        yield return Wait.Real(interivalTime * targetIdList.Count);
        continueBtnGo.On = true;
    }

    private void Win(int type)
    {
        Options.ChooseTovikOption(type);
        // Asked after the level has risen, so a prize that has just reached its last form counts.
        // One such prize is enough for the whole chest.
        isLastForm |= Options.IsInLastForm(type);
        var option = Options.GetTovikOptionStr(type);
        var frame = !OptionKind.IsWeapon(type) ? attributeLoadSprite : Options.IsInLastForm(type) ? redSkillLoadSprite : skillLoadSprite;
        var row = showItem.Make(showItemGroup);
        // The row is not yet in the list, so the count passed on is its own place, 0 for the
        // first.
        row.Get<UIHorseLampShowItem>()!.InitData(
            OptionPicture.Of(type, option.level), option.name, option.des, Options.GetSkillNumByType(type), frame, showItemList.Count, interivalTime);
        showItemList.Add(row);
    }
}
