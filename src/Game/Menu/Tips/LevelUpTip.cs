using System.Numerics;

namespace Tovik.Game;

/// <summary>Celebrates a new level of the role. Its rewards are booked when it closes, as they fly to their counters.</summary>
public sealed class LevelUpTip : UIScreen<List<PropItem>>
{
    private const int ReachedText = 1016003;
    private const float Burst = 0.55f;
    private const float Beat = 0.14f;

    public Template itemGo = null!;
    public Node groupTrans = null!;
    public Text levelText = null!;
    public Text levelText_2 = null!;
    public Node videoBtnGo = null!;
    public Group buttonGroup = null!;
    public Clip m_leveUpClip = null!;

    private List<PropItem> newList = [];

    /// <summary>Those that are not booked yet.</summary>
    private List<PropItem> owed = [];
    private Request? doubling;
    private int loginsBefore;

    /// <summary>As the server has them, which has paid the rewards already.</summary>
    private int Diamonds => CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond)
        + (LoadingDataMgr.Instance.Logins == loginsBefore ? owed.Where(reward => reward.itemId == (int)Enums.CurrencyType.Diamond).Sum(reward => reward.number) : 0);

    public static List<PropItem> Rewards(LevelUpReply reply) =>
        [.. reply.rewards.Where(reward => reward.f_itemid > 0).Select(reward => new PropItem { itemId = reward.f_itemid, number = reward.num })];

    public static void Grant(List<PropItem> rewards, string source = "RoleLevelUp")
    {
        foreach (var reward in rewards)
            ProbabilityDropMgr.Instance.ItemObtain(reward, source);
    }

    public void Btn_OnVedioClick()
    {
        if (doubling is not { Ended: false })
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.LevelUpDiamond, Double, () => Diamonds);
    }

    public void Btn_OnCloseCLick()
    {
        if (!SDKControl.Instance.isPlayAd && doubling is not { Ended: false })
            Close();
    }

    protected override void SetParams(List<PropItem> rewards)
    {
        (newList, loginsBefore) = (rewards, LoadingDataMgr.Instance.Logins);
        // The list of the heroes sets the dust, and may come while the tip is open.
        Grant(rewards.FindAll(IsDust));
        owed = rewards.FindAll(reward => !IsDust(reward));
        var level = PlayerDataMgr.Instance.curRoleLevel;
        levelText.Write(level);
        levelText_2.text = LanguageMgr.Format(ReachedText, level);
        videoBtnGo.On = rewards.Exists(reward => reward.itemId == (int)Enums.CurrencyType.Diamond);
        if (CommonParam.isOpenPlatformMode)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.LevelUpDiamond);
        SoundSys.Instance?.PlayerSoundEffect(m_leveUpClip);
        Present();
    }

    // However it was closed, the server has already paid; so a login since then has brought the rewards.
    protected override void OnDisable()
    {
        var rewards = owed;
        owed = [];
        if (!Destroyed && Node.Parent?.Active == true && LoadingDataMgr.Instance.Logins == loginsBefore)
            Grant(rewards);
    }

    private static bool IsDust(PropItem reward) => reward.itemId == (int)Enums.CurrencyType.MagicDust;

    private void Present()
    {
        foreach (var old in groupTrans.Children.ToArray())
            old.Destroy();
        var at = Burst;
        foreach (var reward in newList)
        {
            var cell = itemGo.Make(groupTrans);
            cell.Get<UIAwardItem>()!.InitData(reward);
            cell.Scale = Vector3.Zero;
            cell.Motion().Real().Wait(at).Then(() => SoundSys.Instance?.PlaySoundByType(SoundType.PropItemShow)).ScaleTo(1, 0.25f).Ease(Ease.OutBack);
            at += Beat;
        }
        // A tap that was meant for the screen before must not close this one unseen.
        (buttonGroup.alpha, buttonGroup.touch) = (0, false);
        buttonGroup.Node.Motion().Real().Wait(Burst).Then(() => buttonGroup.touch = true).FadeTo(1, 0.25f);
    }

    private Request Double() =>
        doubling = ServerSystem.GetLevelUpDoubleDiamond().Ask(reply => Grant(Rewards(reply), "RoleLevelUpVedio")).Then(this, Close).Else(this, () =>
        {
            // Only its answer was lost.
            if (!WindowNodeControl.Instance!.IsVideoOwed(AdLocation.LevelUpDiamond))
                Close();
        });

    private void Close()
    {
        if (!Node.On)
            return;
        foreach (var reward in newList)
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(reward.itemId, groupTrans);
        Node.On = false;
        WindowNodeControl.Instance!.CheckLevelUpClick();
    }
}
