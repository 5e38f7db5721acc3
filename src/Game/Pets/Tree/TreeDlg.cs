/*
 * Shows the tree's record and sends the player's waterings and pickings to the server.
 * Btn_OnWaterClick leads to Send, a tap on a fruit or on the button for all leads to Pick; both
 * keep their request in asked, and IsBusy turns clicks away until it has ended. The answer is
 * booked in PetDataMgr, whose OnTreeChangeAction calls Refresh while the dialog is enabled, so
 * texts and fruits are drawn from the record and not from the reply.
 */
namespace Tovik.Game;

/// <summary>The tree on which shards grow: six fruits to pick, and water that makes it grow.</summary>
public sealed class TreeDlg : Component
{
    private const int TopText = 6400019;
    private const int LeftText = 1012012;
    private const int NoWaterText = 9600121;
    private const int GrowthItem = 997;
    private const float EffectSeconds = 5;

    public Text levelText = null!;
    public Image fillImage = null!;
    public Text fillText = null!;
    public Text petExpText = null!;
    public Text pickUpText_now = null!;
    public Text pickUpText_next = null!;

    /// <summary>What the next level brings; there is none after the last.</summary>
    public Node nextGo = null!;
    public Text timesText = null!;
    public Text timesText_2 = null!;
    public Text timesText_3 = null!;
    public Text waterCoinText = null!;
    public Node freeBtnGo = null!;
    public Node videoBtnGo = null!;
    public Node waterCoinBtnGo = null!;
    public Node OverGo = null!;
    public Image pickAllImage = null!;
    public List<UITreeItem> ItemList = [];
    public Node treeGo = null!;
    public Node effectGo_water = null!;
    public Node effectGo_levelUp = null!;
    public Flourish bloomGo = null!;
    public UIPetFigure figure = null!;
    public Clip clip_water = null!;
    public Clip clip_levelUp = null!;

    private readonly Timers effects = new();

    /// <summary>One after the other: each answer tells what hangs there, and a late one what hung there before.</summary>
    private Request? asked;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    private static TreeConfig Config => ConfigAssetsMgr.Instance._TreeConfig;

    private bool IsBusy => asked is { Ended: false };

    /// <summary>
    /// The typeId is also the index into waterList and waterTime. A video comes before its request,
    /// and spirit water needs at least one coin in hand before anything is sent.
    /// </summary>
    public void Btn_OnWaterClick(int typeId)
    {
        if (IsBusy)
            return;
        if (typeId == PetDataMgr.VideoWater)
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.WaterTree, () => Send(typeId));
        else if (typeId == PetDataMgr.SpiritWater && CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.WaterCoin) < 1)
        {
            Debugger.Log("浇水币不足");
            Toast.Refuse(NoWaterText);
        }
        else
            Send(typeId);
    }

    public void OnGetPetExpSomeClick(UITreeItem fruit, int num)
    {
        // The fruit hands over the number it last showed; if the record holds less than that, the
        // tap is dropped.
        if (num > 0 && num <= Pets.treeRecord.curNum && !IsBusy)
            Pick(fruit.m_Id, num, fruit.Node);
    }

    public void Btn_OnGetPetExpClick()
    {
        // The id -1 makes GetTreeExp empty all the fruits, and the number -1 goes to the server in
        // place of an amount.
        if (Pets.treeRecord.curNum > 0 && !IsBusy)
            Pick(-1, -1, petExpText.Node);
    }

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.Tree);

    protected override void OnEnable()
    {
        Pets.OnTreeChangeAction += Refresh;
        // Effects cut short by the last closing would still be on, so their timers are dropped and
        // their nodes switched off by hand.
        effects.Clear();
        effectGo_water.On = effectGo_levelUp.On = false;
        figure.Show(Pets.GetFightingPet()?.petId ?? 0);
        // Draws the record already held, so the dialog has content before the fetch below is
        // answered.
        Refresh();
        Loads.Instance.FetchAgain(Op.GetPetTreeExpData);
    }

    protected override void OnDisable() => Pets.OnTreeChangeAction -= Refresh;

    protected override void OnFrame() => effects.Frame(RealTime.Delta);

    /// <summary>
    /// Scales the yield of one period to 3600 seconds: 2 items in 60 give 2 * 3600 / 60 = 120. A
    /// period of 0 gives 0 instead of a division by zero.
    /// </summary>
    private static string AnHour(TreeExpInfo row) => Common.ConvertIntToString(row.outPutTime == 0 ? 0 : row.itemNum * 3600 / row.outPutTime) + "/h";

    private void Refresh()
    {
        var tree = Pets.treeRecord;
        // Both rows are needed, even at the top level; if either is missing, nothing is redrawn
        // and the old texts stay.
        if (Config.GetInfo(tree.lv) is not { } cur || Config.GetInfo(tree.lv + 1) is not { } next)
            return;
        nextGo.On = tree.lv < Config.GetMaxLevel();
        if (nextGo.On)
            levelText.text = $"Lv.{tree.lv}";
        else
            levelText.Show(TopText);
        // Progress is measured against the next level's row: 30 of 120 fills a quarter. The cast
        // keeps the fraction, and at the top level the bar is full.
        fillImage.Motion().Real().FillTo(nextGo.On ? (float)tree.exp / next.exp : 1, 0.5f);
        fillText.text = nextGo.On ? $"{tree.exp}/{next.exp}" : "";
        petExpText.text = $"{tree.curNum}/{cur.volume}";
        pickUpText_now.text = AnHour(cur);
        pickUpText_next.text = $"Lv{tree.lv + 1}: {AnHour(next)}";
        ShowWater(tree.waterList);
        pickAllImage.grey = tree.curNum == 0;
        pickAllImage.Node.Get<Button>()!.usable = tree.curNum > 0;
        // The share must match the size that PetDataMgr uses to spread the piles. With a volume of
        // 100 and six fruits it is 16; the last 4 hang on no fruit but still count in curNum.
        foreach (var fruit in ItemList)
            fruit.InitData(PetDataMgr.TreeExpList.ElementAtOrDefault(fruit.m_Id), cur.volume / ItemList.Count);
    }

    private void ShowWater(List<int> left)
    {
        // Needs an entry for each of the three kinds of water, while the list of what is left may
        // be empty and then reads as 0.
        var most = ConfigAssetsMgr.Instance.GetCommonParam().waterTime;
        Text[] texts = [timesText, timesText_2, timesText_3];
        for (var kind = 0; kind < texts.Length; kind++)
            texts[kind].text = $"{LanguageMgr.GetMessageByTextId(LeftText)}{left.ElementAtOrDefault(kind)}/{most[kind]}";
        freeBtnGo.On = left.ElementAtOrDefault(PetDataMgr.FreeWater) > 0;
        // The video button takes over only once the free waterings are used up; the coin button
        // does not depend on either.
        videoBtnGo.On = !freeBtnGo.On && left.ElementAtOrDefault(PetDataMgr.VideoWater) > 0;
        waterCoinBtnGo.On = left.ElementAtOrDefault(PetDataMgr.SpiritWater) > 0;
        // An empty list means that no data has come, not that the day's water is gone.
        OverGo.On = left.Count > 0 && !freeBtnGo.On && !videoBtnGo.On && !waterCoinBtnGo.On;
        waterCoinText.text = Common.CurrencyShow(CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.WaterCoin), 1);
    }

    private Request Send(int typeId)
    {
        // Read before asking, because LoadingTreeData replaces the record and the rise in level
        // could no longer be told.
        var before = Pets.treeRecord.lv;
        return asked = ServerSystem.PetTreeWater(typeId).Tagged("WaterTree").Ask(reply =>
        {
            Pets.LoadingTreeData(reply);
            // Must follow LoadingTreeData: total minus used gives the waterings left after this
            // one, for example 8 - 3 = 5.
            TAStatisticsControl.Instance.DoStatistics_TreeReward($"{typeId + 1}", $"{Pets.TotalWaterNum - Pets.UseWaterNum}", reply.currentLevel > before ? "1" : "0");
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.WaterTree, 1);
        }).Then(this, () => Watered(typeId, Pets.treeRecord.lv > before));
    }

    private void Watered(int typeId, bool hasRisen)
    {
        Play(effectGo_water, clip_water);
        treeGo.Motion().Real().ScaleTo(1.03f, 0.15f).ScaleTo(1, 0.3f);
        if (hasRisen)
        {
            Debugger.Log("升级......");
            Play(effectGo_levelUp, clip_levelUp);
            bloomGo.Play();
        }
        // Only spirit water starts from the coin button; a video watering shares the free button.
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(GrowthItem, typeId == PetDataMgr.SpiritWater ? waterCoinBtnGo : freeBtnGo);
        if (typeId == PetDataMgr.FreeWater && NoviceGuideDataMgr.Instance.CurGuideStep == Enums.GuideStepEnum.Tree_Water)
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.Tree_GetPiece);
    }

    private void Play(Node effect, Clip clip)
    {
        // Off and on again, so an effect that is still showing starts anew. Its timer goes by the
        // node's name, so the two effects need different names.
        effect.On = false;
        effect.On = true;
        SoundSys.Instance?.PlayerSoundEffect(clip);
        effects.Start(effect.Name, EffectSeconds, () => effect.On = false);
    }

    /// <param name="id">The fruit, or -1 for all.</param>
    private void Pick(int id, int num, Node from) => asked = ServerSystem.GetPetTreeExpReward(num).Tagged("TreeGet").Ask(reply =>
        Pets.GetTreeExp(id, reply.items.Where(item => item.id == PetShards.Id).Sum(item => item.num))).Then(this, () =>
    {
        // GetTreeExp has by now booked the shards listed in the answer, which may differ from the
        // number asked for.
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(PetShards.Id, from);
        figure.Greet();
        NoviceGuideDataMgr.Instance.ChangeGuide(Enums.GuideStepEnum.Tree_GetPiece, _ => NoviceGuideDataMgr.Instance.GoOn());
    });
}
