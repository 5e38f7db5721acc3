namespace Tovik.Game;

// The popups come one at a time: each calls for the next when it closes.
public sealed partial class WindowNodeControl
{
    /// <summary>After an offer he comes home so often without another one.</summary>
    private const int Peace = 2;

    /// <summary>So many seconds a popup stands before it takes a press. It can come under a finger on its way to START, which doesn't mean it.</summary>
    private const float Settles = 0.45f;

    private readonly List<Action> autoQueue = [];

    /// <summary>Won while he was not at home.</summary>
    private readonly List<PropItem> kept = [];

    /// <summary>The popups of the last occasion that are still to come, by their names.</summary>
    private readonly Dictionary<Action, string> due = [];

    /// <summary>The one among them that wants to sell something.</summary>
    private Action? offer;

    // Counted from the start of the game.
    private int occasions;
    private int peaceUntil = -1;

    /// <summary>The next popup comes when no dialog is open any more.</summary>
    private bool isDialogAwaited;

    private bool IsInPeace => occasions <= peaceUntil;

    /// <summary>How many popups are still to come.</summary>
    public int WaitingPopups => autoQueue.Count;

    /// <summary>The menu stands, and no run is about to begin.</summary>
    internal static bool IsAtHome => MainWindow.IsShown && RunGate.Instance is not { IsBusy: true };

    /// <summary>Chooses the popups for an occasion, in place of those that still wait, and shows the first.</summary>
    public void OnAddActionQueueClick(PropTriggerType type)
    {
        autoQueue.Clear();
        due.Clear();
        offer = null;
        occasions++;
        inARow = 0;
        var occasion = new Occasion(type, Profile.curChapterId, Profile.IsFirstPassChapter);
        // For whoever has celebrated it before he closed the game.
        var later = occasion with { Type = PropTriggerType.LogIn, IsFirstPass = false };
        // Asking can change the shop's state, so what would not be shown isn't asked.
        foreach (var popup in Popups)
            if (popup.LeadsTo.Exists && IsWelcome(popup.Offers) && popup.Ask(KeptReport.HasSeen(popup.Name) ? later : occasion) is { } action)
            {
                ActionEnqueue(action);
                due.TryAdd(action, popup.Name);
                if (popup.Offers != Offering.Nothing)
                    offer = action;
            }
        // The first pass has had its popups, also where no new chapter's tip was among them.
        Profile.IsFirstPassChapter = false;
        if (due.Count == 0)
            KeptReport.See("", true);
        OnDequeueActionInvoke();
    }

    internal void KeepForHome(List<PropItem> won) => kept.AddRange(won);

    /// <summary>Shows what was won on the way into a run or in it.</summary>
    internal void ShowKept()
    {
        List<PropItem> won = [.. kept];
        kept.Clear();
        Claims.Celebrate(won);
    }

    /// <summary>Shows the next popup. Over a run or another tab they all wait.</summary>
    public void OnDequeueActionInvoke()
    {
        isDialogAwaited = false;
        if (autoQueue.Count > 0 && IsAtHome && UIMenuBar.Instance is not { Shown: not UIMenuBar.MenuType.Level })
            UIDynamicEffectMgr.Instance.WhenLanded(ShowNext);
    }

    /// <summary>The same, but not over a dialog that is still open.</summary>
    public void GoOnWhenFree()
    {
        if (UIMgr.Instance.IsHaveDlgOrTip())
            isDialogAwaited = true;
        else
            OnDequeueActionInvoke();
    }

    /// <summary>What has come while the rewards flew is seen first.</summary>
    private void ShowNext()
    {
        if (Claims.AreShown || UIMgr.Instance.IsHaveTip())
        {
            isDialogAwaited = true;
            return;
        }
        if (ActionDequeue() is not { } open)
            return;
        open();
        var screens = UIMgr.Instance.Node;
        (screens.Get<Settling>() ?? screens.Add<Settling>()).Begin(Settles);
    }

    private void FollowDialog()
    {
        if (isDialogAwaited && !UIMgr.Instance.IsHaveDlgOrTip())
            OnDequeueActionInvoke();
    }

    public void ActionEnqueue(Action? action)
    {
        if (action != null && !autoQueue.Contains(action))
            autoQueue.Add(action);
    }

    public Action? ActionDequeue()
    {
        if (autoQueue.Count == 0)
            return null;
        var next = autoQueue[0];
        autoQueue.RemoveAt(0);
        if (due.Remove(next, out var name))
        {
            var isLast = !autoQueue.Exists(due.ContainsKey);
            // Who closes the game before he could see it gets it at the next start.
            Delay.DelayInvoke(this, () => KeptReport.See(name, isLast), Settles, false);
        }
        if (next == offer)
            (offer, peaceUntil) = (null, occasions + Peace);
        return next;
    }

    /// <summary>A piece of equipment is new, which a timed gift may follow.</summary>
    public void OnGetNewEquipment(int equipmentId) => OfferTimeGift([2], equipmentId);

    /// <summary>The same for a hero or relic.</summary>
    public void OnPropItemUnLocked(int itemId) => OfferTimeGift([4, 5, 9, 12, 13, 14], itemId);

    public static void FirstGift() => UIMgr.Instance.ShowDlg(UIDlgId.FirstGift);

    /// <summary>Shows the first gift if an offer was held back and nothing else waits. Nothing asks for it: the next occasion has its offers again.</summary>
    public void LockedShowFirstGift()
    {
        if (autoQueue.Count > 0 || !isFirstLockFirstGift)
            return;
        isFirstLockFirstGift = false;
        FirstGift();
    }

    private bool IsWelcome(Offering offers) => offers == Offering.Nothing || offer == null && (offers == Offering.Now || !IsInPeace);

    /// <summary>What has opened only for a while takes the place of an offer that still waits.</summary>
    private void OfferTimeGift(ReadOnlySpan<int> types, int cause)
    {
        if (TimeGift(types, cause) is not { } gift)
            return;
        if (offer != null)
            autoQueue.Remove(offer);
        ActionEnqueue(offer = gift);
    }

    /// <summary>The dialog of the first of these gifts that opens. In peace it waits behind its button in the menu, which only the gift after defeats lacks.</summary>
    private Action? TimeGift(ReadOnlySpan<int> types, int cause)
    {
        foreach (var type in types)
            if (ShopDataMgr.Instance.OpensTimeGift(type, cause))
                return IsInPeace && type != TimeGiftInfo.AfterDefeats ? null : Opening(UIDlgId.TimeGift, type);
        return null;
    }

    /// <summary>The same screen with the same argument is the same action, and so enters the queue once.</summary>
    private static Action Opening(Enum screen, int? argument = null)
    {
        var made = Instance!.openings;
        if (!made.TryGetValue((screen, argument), out var open))
        {
            Destination to = screen is UIDlgId dialog ? (Destination)dialog : (UITipId)screen;
            made[(screen, argument)] = open = () => to.Open(argument is { } number ? Params.Factory.Create(number) : null);
        }
        return open;
    }
}
