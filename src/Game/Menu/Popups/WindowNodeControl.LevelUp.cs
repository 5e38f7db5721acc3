namespace Tovik.Game;

// Experience becomes levels one at a time: a request, a tip, its rewards, and the next look.
public sealed partial class WindowNodeControl
{
    private const int LevelUpWait = 5;
    private const int LevelGift = 3;

    private Request? levelUp;

    /// <summary>Celebrates a level that the role has reached, or else goes on with the popups. Both wait for the menu, and for a reward, whose end looks again.</summary>
    public void CheckLevelUpClick()
    {
        if (!IsAtHome || levelUp is { Ended: false } || UIMgr.Instance.IsShowByTip(UITipId.LevelUp) || Claims.AreShown)
            return;
        if (!Profile.IsLevelUpRole())
        {
            // A reward may have been claimed in a dialog.
            GoOnWhenFree();
            return;
        }
        UIDynamicEffectMgr.Instance.WhenLanded(AskForLevel);
    }

    private void AskForLevel()
    {
        WaitingTip.ShowFor(LevelUpWait);
        levelUp = ServerSystem.RoleLevelUp().Ask(CallBack_LevelUp).Else(_ => GoOnWhenFree()).Finally(WaitingTip.Close);
    }

    private void CallBack_LevelUp(LevelUpReply reply)
    {
        levelUp = null;
        if (reply.addLv <= 0)
        {
            OnDequeueActionInvoke();
            return;
        }
        Profile.LevelUp();
        OfferTimeGift([LevelGift], Profile.curRoleLevel);
        var rewards = LevelUpTip.Rewards(reply);
        // The answer was so slow that a run has begun: the rewards are his, without the celebration.
        if (IsAtHome)
            UIMgr.Instance.ShowTip(UITipId.LevelUp, rewards);
        else
            LevelUpTip.Grant(rewards);
    }
}
