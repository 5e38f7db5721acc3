/*
 * Holds the table from which the popups for one return to the menu are chosen, with the small
 * checks and openers its rows use. OnAddActionQueueClick walks the rows from top to bottom, and a
 * row answers with an action or null. The actions join autoQueue in that order and run later, one
 * by one, so a check here is made well before its screen shows. Row order also settles which offer
 * wins, because IsWelcome turns down further selling rows once one has been taken.
 */
namespace Tovik.Game;

// Every popup in the order in which they come: its screen, and what to do on an occasion, if anything.
public sealed partial class WindowNodeControl
{
    /// <summary>
    /// JustPassed compares with the stage after it, so the rating is asked for on the first pass
    /// that brings the player to stage 4.
    /// </summary>
    private const int RatingAfter = 3;

    /// <summary>
    /// A row's check may change state, so conditions that must hold first stand to the left of such
    /// calls. The chapter gift comes after wins at stages 4, 7, 10 and so on: above 3, with
    /// remainder 1 when divided by 3.
    /// </summary>
    private static readonly Popup[] Popups =
    [
        new(UITipId.Award, _ => Instance!.kept.Count > 0 ? Instance.ShowKept : null),
        new(UITipId.UnlockedChapter, o => o.IsFirstPass && ConfigAssetsMgr.Instance._stageConfig.GetInfo(o.Stage)?.unitId == 1 ? Opening(UITipId.UnlockedChapter, o.Stage) : null),
        new(UITipId.LevelUp, _ => Profile.IsLevelUpRole() ? Instance!.CheckLevelUpClick : null),
        new(UITipId.VipUpTip, _ => VipDataMgr.Instance.IsTipDue ? VipDataMgr.Instance.RefreshUpTip : null),
        new(UITipId.NoviceGuide, _ => DueGuides()),
        new(UITipId.ForceGuide, _ => IsUnguided ? null : NoviceGuideDataMgr.Instance.GoOn),
        new(UIMenuBar.MenuType.Talent, _ => IsUnguided && Profile.tobeSkillList.Count > 0 ? ShowNewSkills : null),
        new(UIDlgId.SignIn, _ => IsUnguided ? SignIn() : null),
        new(UIDlgId.ActivityGift, o => IsUnguided && o.Type == PropTriggerType.LogIn && Profile.CheckNormalActivity() && ShopDataMgr.Instance.IsCheckActivityGiftShow() ? Opening(UIDlgId.ActivityGift) : null, Offering.Later),
        new(UIDlgId.TimeGift, o => IsUnguided && o.IsResult ? Instance!.TimeGift([1], o.IsWon ? 1 : 0) : null, Offering.Now),
        new(UIDlgId.TimeGift, o => IsUnguided && o.IsWon ? Instance!.TimeGift([6, 7, 8, 10, 11], o.Stage) : null, Offering.Now),
        new(UIDlgId.PiggBank, o => IsUnguided && o.Stage > GameParam.UnLockChapter_PiggBank && ShopDataMgr.Instance.IsAutoShow() ? OpenPiggyBank : null, Offering.Later),
        new(UIDlgId.FirstGift, o => o is { Stage: 3, IsFirstPass: false } && ShopDataMgr.Instance is { firstRechargeState: 0, IsFirstGiftSeen: false } ? FirstGift : null, Offering.Later),
        new(UIDlgId.ChapterGift, o => o is { IsWon: true, Stage: > 3 } && o.Stage % 3 == 1 && Profile.IsHaveChapterGift() ? Opening(UIDlgId.ChapterGift) : null, Offering.Later),
        new(UIDlgId.NewDaysGift, o => o.JustPassed(GameParam.UnLockChapter_DaysGift) ? Opening(UIDlgId.NewDaysGift) : null, Offering.Now),
        new(UIDlgId.InvestBank, o => o.JustPassed(GameParam.UnLockChapter_InverstBank) ? Opening(UIDlgId.InvestBank) : null, Offering.Now),
        new(UITipId.Popup, o => Instance!.HoldsFirstOfferBack(o) ? null : Offer(ShopDataMgr.Instance.IsCkeckPopupShow()), Offering.Later),
        new(UITipId.FiveStarScore, o => o.JustPassed(RatingAfter) ? Rating() : null),
        new(UITipId.TryEquipmentBuy, _ => WasOnTrial is { } equipmentId ? Opening(UITipId.TryEquipmentBuy, equipmentId) : null, Offering.Now),
    ];

    /// <summary>
    /// Filled by Opening. A freshly made lambda would equal no earlier one, and the queue's
    /// Contains and the lookups in due would miss the duplicate.
    /// </summary>
    private readonly Dictionary<(Enum Screen, int? Argument), Action> openings = [];
    /// <summary>
    /// Set when HoldsFirstOfferBack withholds an offer, and cleared when LockedShowFirstGift shows
    /// the gift.
    /// </summary>
    private bool isFirstLockFirstGift;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    /// <summary>No finger waits to lead the player somewhere.</summary>
    private static bool IsUnguided => NoviceGuideDataMgr.Instance.m_ForceGuideQueue.Count == 0;

    /// <summary>The equipment that the last run lent, while it is still for sale.</summary>
    private static int? WasOnTrial =>
        GameInsideData.Instance is { IsInsideTryEquipment: true } && Profile.tryRecord is { equipmentId: not 0 and var id } trial && !trial.buyList.Contains(id) ? id : null;

    private static Action? DueGuides()
    {
        // Has to run before the count, which reads the queue it fills.
        NoviceGuideDataMgr.Instance.QueueWhatIsDue();
        return NoviceGuideDataMgr.Instance.m_GuideQueue.Count > 0 ? Opening(UITipId.NoviceGuide) : null;
    }

    /// <summary>
    /// UIMenuBar listens while enabled: it turns to the collection page of the Talent tab and marks
    /// a visit, whose end calls for the next popup.
    /// </summary>
    private static void ShowNewSkills() => Profile.OnInsideSkillFirstUnLockedAction.Raise();

    /// <summary>
    /// Zero or less means no offer, 1 has a dialog of its own, and any other id, say 5, opens the
    /// popup tip with 5 as its argument.
    /// </summary>
    private static Action? Offer(int id) => id switch { <= 0 => null, 1 => FirstGift, _ => Opening(UITipId.Popup, id) };

    /// <summary>Once a day, while its reward waits.</summary>
    private static Action? SignIn() => Unlocking.Passed(2) && TaskDataMgr.Instance is { AutoOpenSignInDlgTimes: < 1 } tasks && tasks.IsCheckTodaySignable() ? OpenSignIn : null;

    private static void OpenSignIn()
    {
        // Counted on showing, not on asking, so a sign-in dropped from the queue unseen can still
        // be chosen again.
        TaskDataMgr.Instance.AutoOpenSignInDlgTimes++;
        UIMgr.Instance.ShowDlg(UIDlgId.SignIn);
    }

    private static void OpenPiggyBank()
    {
        ShopDataMgr.Instance.AddPiggDlgOpenTime();
        UIMgr.Instance.ShowDlg(UIDlgId.PiggBank, false);
    }

    private static Action Rating()
    {
        // Fires as the popup is chosen, before the tip is on screen.
        FireBaseTrigger.Instance.Trigger_Success3();
        return Opening(UITipId.FiveStarScore);
    }

    /// <summary>The first victory is not met with an offer.</summary>
    private bool HoldsFirstOfferBack(Occasion occasion)
    {
        var guide = NoviceGuideDataMgr.Instance;
        // Up to stage 1 nothing is recorded, so the holding back is still to come at stage 2 or
        // later.
        if (occasion.Stage <= 1 || guide.IsCheckGuidePassState(Enums.GuideStep.UnlockedFirstGift))
            return false;
        guide.AddGuideStepNormal(Enums.GuideStep.UnlockedFirstGift);
        return isFirstLockFirstGift = true;
    }

    /// <param name="Offers">Of those that want to sell something only the first comes.</param>
    private sealed record Popup(Destination LeadsTo, Func<Occasion, Action?> Ask, Offering Offers = Offering.Nothing)
    {
        /// <summary>
        /// Both TimeGift rows get the same name, so KeptReport is asked about them as one.
        /// </summary>
        public string Name { get; } = $"{LeadsTo.Id}";
    }
}
