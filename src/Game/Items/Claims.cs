namespace Tovik.Game;

/// <summary>The one way of whatever a player claims, opens or buys with what he has.</summary>
public static class Claims
{
    private const float WaveStep = 0.07f;
    private const float Admired = 0.35f;

    /// <summary>
    /// Asks, books what the answer gives and charges, has it marked as taken, and celebrates it if the screen is still open.
    /// </summary>
    /// <param name="tag">Tells the analytics where it came from.</param>
    /// <param name="mark">What changes in the data besides the items; also when the screen is gone.</param>
    /// <param name="refresh">Draws the screen anew, if it is still open.</param>
    /// <param name="celebrate">In place of the reward tip.</param>
    public static Request Take<TReply>(Component screen, Call<TReply> call, string tag, Action<TReply>? mark = null, Action? refresh = null, Action<List<PropItem>>? celebrate = null)
        where TReply : Reply, ISettled
    {
        List<PropItem> won = [];
        return call.Tagged(tag).Ask(reply =>
        {
            won = Listed(reply.Won);
            mark?.Invoke(reply);
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        }).Then(screen, () =>
        {
            refresh?.Invoke();
            (celebrate ?? Celebrate).Invoke(won);
        });
    }

    /// <summary>
    /// Takes several rewards one after the other, in a wave that can be seen, as far as the server goes along, and celebrates them
    /// together. Whoever closes the screen leaves the rest.
    /// </summary>
    /// <param name="ended">Called at the end, also without a claim.</param>
    public static void TakeAll(Component screen, IReadOnlyList<Claim> claims, string tag, Action ended)
    {
        var (button, won) = (Button.Clicking, new List<Item>());
        Take(0);

        void Take(int at)
        {
            if (at == claims.Count)
            {
                End();
                return;
            }
            var isTaken = false;
            var request = claims[at].Call.Tagged(tag).Ask(reply =>
            {
                isTaken = true;
                won.AddRange(reply.items);
                claims[at].Mark();
            }).Finally(() =>
            {
                if (!screen.Running)
                    return;
                if (isTaken)
                    Delay.DelayInvoke(screen, () => Take(at + 1), at + 1 < claims.Count ? WaveStep : Admired, false);
                else
                    End();
            });
            if (at > 0 && button != null)
                request.Locking(button);
        }

        void End()
        {
            ended();
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
            Celebrate(Listed(won.GroupBy(item => item.id).Select(same => new Item(same.Key, same.Sum(item => item.num)))));
        }
    }

    /// <summary>Shows a reward that is booked already. Over a run and on the way there only the merchant's goods are shown, and the rest at home. A scene that ends shows no more.</summary>
    public static void Celebrate(List<PropItem> won)
    {
        if (won.Count == 0 || UIMgr.Instance is not { Running: true })
            return;
        if (WindowNodeControl.Instance is { } home && !WindowNodeControl.IsAtHome && !UIMgr.Instance.IsShowByDlg(UIDlgId.SecretShop))
        {
            home.KeepForHome(won);
            return;
        }
        SoundSys.Instance?.PlaySoundByType(SoundType.OpenBox);
        UIMgr.Instance.ShowTip(UITipId.Award, won);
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
}
