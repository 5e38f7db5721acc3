namespace Tovik.Game;

// Experience becomes levels one at a time: a request, a tip, its rewards, and the next look.
public sealed partial class WindowNodeControl
{
    private const int LevelUpWait = 5;
    private const int LevelGift = 3;

    /// <summary>An old account can have dozens due at once; the others wait until he comes home again.</summary>
    private const int MostInARow = 5;

    private Request? levelUp;

    /// <summary>Levels celebrated since he came home or had none left.</summary>
    private int inARow;

    /// <summary>Celebrates a level that the role has reached, or else goes on with the popups. Both wait for the menu, and for a reward, whose end looks again.</summary>
    public void CheckLevelUpClick()
    {
        if (!IsAtHome || levelUp is { Ended: false } || UIMgr.Instance.IsShowByTip(UITipId.LevelUp) || Claims.AreShown)
            return;
        var isDue = Profile.IsLevelUpRole();
        if (!isDue)
            inARow = 0;
        if (!isDue || inARow == MostInARow)
        {
            // A reward may have been claimed in a dialog.
            GoOnWhenFree();
            return;
        }
        // Before the popups that wait: one of them would open below it.
        if (!autoQueue.Contains(AskForLevel))
            autoQueue.Insert(0, AskForLevel);
        UIDynamicEffectMgr.Instance.WhenLanded(ShowNext);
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
        inARow++;
        OfferTimeGift([LevelGift], Profile.curRoleLevel);
        var rewards = LevelUpTip.Rewards(reply);
        // The answer was so slow that a run has begun: the rewards are his, without the celebration.
        if (IsAtHome)
            UIMgr.Instance.ShowTip(UITipId.LevelUp, rewards);
        else
            LevelUpTip.Grant(rewards);
    }
}
