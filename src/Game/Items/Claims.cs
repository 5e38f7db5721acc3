namespace Tovik.Game;

/// <summary>The one way of whatever a player claims, opens or buys with what he has. Whatever it brings he sees, also when he has left by then.</summary>
public static class Claims
{
    private const float WaveStep = 0.07f;
    private const float Admired = 0.35f;

    /// <summary>A reward is shown, or on its way to be.</summary>
    public static bool AreShown => Global.Of<Presentations>().Running > 0 || UIMgr.Instance?.IsShowByTip(UITipId.Award) == true;

    /// <summary>Asks, books what the answer gives and charges, has it marked as taken, and celebrates it.</summary>
    /// <param name="tag">Tells the analytics where it came from.</param>
    /// <param name="mark">What changes in the data besides the items; also when the screen is gone.</param>
    /// <param name="refresh">Draws the screen anew, if it is still open.</param>
    /// <param name="celebrate">In place of the reward tip, if the screen is still open.</param>
    public static Request Take<TReply>(Component screen, Call<TReply> call, string tag, Action<TReply>? mark = null, Action? refresh = null, Action<List<PropItem>>? celebrate = null)
        where TReply : Reply, ISettled
    {
        var (won, isPaid) = (new List<PropItem>(), false);
        return call.Tagged(tag).Ask(reply =>
        {
            (won, isPaid) = (Listed(reply.Won), reply.Paid.Count > 0);
            mark?.Invoke(reply);
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        }).Then(() =>
        {
            if (!screen.Running)
            {
                Celebrate(won);
                return;
            }
            refresh?.Invoke();
            (celebrate ?? (isPaid ? Bought : Celebrate)).Invoke(won);
        });
    }

    /// <summary>
    /// Takes several rewards one after the other, in a wave that can be seen, as far as the server goes along, and celebrates them
    /// together. Whoever closes the screen leaves the rest.
    /// </summary>
    /// <param name="ended">Called at the end, also without a claim, if the screen is still open.</param>
    public static void TakeAll(Component screen, IReadOnlyList<Claim> claims, string tag, Action ended)
    {
        var (won, request) = (new List<Item>(), (Request?)null);
        screen.Run(Taking());

        IEnumerator<Wait> Taking()
        {
            var button = Button.Clicking;
            try
            {
                foreach (var (at, claim) in claims.Index())
                {
                    var isTaken = false;
                    request = claim.Call.Tagged(tag).Ask(reply =>
                    {
                        isTaken = true;
                        won.AddRange(reply.items);
                        claim.Mark();
                    });
                    if (at > 0 && button != null)
                        request.Locking(button);
                    yield return Wait.Until(request);
                    if (!isTaken)
                        break;
                    yield return Wait.Real(at + 1 < claims.Count ? WaveStep : Admired);
                }
            }
            finally
            {
                if (request is { Ended: false })
                    request.Finally(End);
                else
                    End();
            }
        }

        void End()
        {
            if (screen.Running)
                ended();
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
            Celebrate(Listed(won.GroupBy(item => item.id).Select(same => new Item(same.Key, same.Sum(item => item.num)))));
        }
    }

    /// <summary>Celebrates a reward in steps of the screen's own, which end by showing it. Whoever leaves before that sees it at once.</summary>
    public static Routine? Present(Component screen, List<PropItem> won, IEnumerator<Wait> steps)
    {
        return screen.Run(Presenting());

        IEnumerator<Wait> Presenting()
        {
            var isShown = false;
            Global.Of<Presentations>().Running++;
            try
            {
                while (steps.MoveNext())
                    yield return steps.Current;
                isShown = true;
            }
            finally
            {
                Global.Of<Presentations>().Running--;
                if (!isShown)
                    Celebrate(won);
            }
        }
    }

    /// <summary>He is in a run or on his way, and neither with the merchant nor at the chests of a challenge: whatever comes now waits until he is home.</summary>
    public static bool AreKept => WindowNodeControl.Instance != null && !WindowNodeControl.IsAtHome && (GameManager.Instance.IsPlaying
        || RunGate.Instance is { IsBusy: true } || !(UIMgr.Instance.IsShowByDlg(UIDlgId.SecretShop) || UIMgr.Instance.IsShowByDlg(UIDlgId.ChallengeResult)));

    /// <summary>Shows a reward that is booked already. A scene that ends shows no more.</summary>
    public static void Celebrate(List<PropItem> won)
    {
        if (won.Count == 0 || UIMgr.Instance is not { Running: true })
            return;
        if (AreKept)
        {
            WindowNodeControl.Instance!.KeepForHome(won);
            return;
        }
        SoundSys.Instance?.PlaySoundByType(SoundType.OpenBox);
        UIMgr.Instance.ShowTip(UITipId.Award, won);
    }

    /// <summary>The same for what was paid for. Some of that brings nothing at once, and then it is heard.</summary>
    public static void Bought(List<PropItem> won)
    {
        if (won.Count == 0)
            SoundSys.Instance?.PlaySoundByType(SoundType.Purchase);
        Celebrate(won);
    }

    /// <summary>Items as the reward tip and the cells take them.</summary>
    public static List<PropItem> Listed(IEnumerable<Item> items) =>
        [.. items.Where(item => item is { id: > 0, num: > 0 }).Select(item => new PropItem { itemId = item.id, number = item.num })];

    /// <summary>A price that was paid, as the reward tip takes it: it drops it and presents the newcomer.</summary>
    public static List<PropItem> Price(Item paid) => [new() { itemId = paid.id, number = -paid.num }];

    /// <summary>Puts what a reply names into the account's mirror: each reply passes here once, before anybody else reads it.</summary>
    internal static void Book(ISettled reply, string tag)
    {
        ProbabilityDropMgr.Instance.Charge(reply.Paid, tag);
        ProbabilityDropMgr.Instance.Grant(reply.Won, tag);
    }

    private sealed class Presentations
    {
        public int Running;
    }
}
