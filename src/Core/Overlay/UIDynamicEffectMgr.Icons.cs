using System.Numerics;

namespace Tovik.Core;

// Rewards that burst out of where they were won and fly to their counters.
public sealed partial class UIDynamicEffectMgr
{
    /// <summary>So many seconds after the last icon has landed the next thing begins.</summary>
    private const float Breath = 0.2f;

    /// <summary>So many seconds an icon still flies when the player can't wait.</summary>
    private const float Hurried = 0.2f;

    public UIAnimItemInfo goldInfo = new();
    public UIAnimItemInfo diamondInfo = new();
    public UIAnimItemInfo expInfo = new();
    public UIAnimItemInfo powInfo = new();
    public UIAnimItemInfo petExpInfo = new();
    public UIAnimItemInfo taskInfo = new();
    public UIAnimItemInfo scoreInfo = new();
    public UIAnimItemInfo boxScoreInfo = new();
    public UIAnimItemInfo treeExpInfo = new();
    public UIAnimItemInfo fcExpInfo = new();
    public UIAnimItemInfo tlExpInfo0 = new();
    public UIAnimItemInfo tlExpInfo = new();
    public UIAnimItemInfo upSkillExp = new();
    public UIAnimItemInfo deleteSkillExp = new();
    public UIAnimItemInfo edxchangeSkillExp = new();

    /// <summary>Takes every press while something waits for the icons.</summary>
    public Node watchGo = null!;

    /// <summary>Each with what sends it to its counter within so many seconds.</summary>
    private readonly List<(Node Icon, Action<float> Send)> uiAnimItemList = [];

    private readonly List<Action> waiting = [];
    private bool isScaleCoin;

    public bool AreIconsFlying => uiAnimItemList.Count > 0;

    /// <summary>How many have reached their counters so far.</summary>
    public int Landed { get; private set; }

    /// <summary>Something waits for them, and the player is to watch.</summary>
    public bool AreIconsWatched => watchGo.On;

    /// <summary>The counters that open screens show, the latest last.</summary>
    internal List<RewardCounter> Counters { get; } = [];

    /// <summary>The icons of an item with their sound; nothing for items that have none.</summary>
    /// <param name="info">Another set for diamonds or gold, such as that of a mini-game.</param>
    public void CreateCurrencyEffect(int itemId, Node startTrans, UIAnimItemInfo? info = null)
    {
        if (SetOf(itemId, info) is not { } set)
            return;
        Fly(set, startTrans, info == null ? CounterOf(itemId) : null, null);
        SoundSys.Instance?.PlaySoundByType(itemId switch
        {
            1 => SoundType.CurrencyEffect_Diamond,
            2 => SoundType.CurrencyEffect_Gold,
            7 => SoundType.CurrencyEffect_Exp,
            _ => SoundType.CurrencyEffect_Pow,
        });
    }

    /// <param name="ac">Called for each icon that arrives.</param>
    public void CreateEffect(UIAnimItemInfo info, Node startTrans, Action? ac) => Fly(info, startTrans, null, ac);

    /// <summary>Calls once no icon flies any more. Until then the player watches them, and a press only hurries them.</summary>
    public void WhenLanded(Action next)
    {
        if (!AreIconsFlying && waiting.Count == 0)
        {
            next();
            return;
        }
        if (!waiting.Contains(next))
            waiting.Add(next);
        if (!AreIconsWatched)
            Run(Watch());
    }

    public void Btn_OnHurryClick()
    {
        foreach (var (_, send) in uiAnimItemList)
            send(Rand.Float(Hurried / 2, Hurried));
    }

    internal RewardCounter? CounterOf(int itemId)
    {
        for (var i = Counters.Count - 1; i >= 0; i--)
            if (Counters[i].itemId == itemId)
                return Counters[i];
        return null;
    }

    private void Fly(UIAnimItemInfo info, Node from, RewardCounter? counter, Action? ac)
    {
        var (start, to) = (UIAnchoredPositionChange(from), (Node?)null);
        info.endPositionGo.Up<WalletBar>()?.Appear();
        for (var i = 0; i < info.num; i++)
        {
            var icon = info.recycleObject() ?? info.itemTemplate.Model.Copy(Node, false);
            icon.Area!.Offset = start;
            icon.LocalRotation = Quaternion.Identity;
            var (x, y) = MathF.SinCos(i * MathF.Tau / info.num);
            icon.Motion().Real()
                .OffsetTo(start + new Vector2(x, y) * Rand.Float(info.radiusMin, info.radiusMax), 0.33f)
                .Then(() => Send(Rand.Float(0.55f, 1.05f)));
            uiAnimItemList.Add((icon, Send));
            icon.On = true;

            void Send(float seconds)
            {
                // Decided only now: the dialog that covers the counter is often just closing when they burst out.
                to ??= counter is { IsSeen: true } ? counter.Node : info.endPositionGo;
                icon.Stop();
                icon.Motion().Real().OffsetTo(UIAnchoredPositionChange(to), seconds).Ease(Ease.InSine).Then(() => Arrive(info, icon, to, ac));
            }
        }
    }

    private IEnumerator<Wait> Watch()
    {
        watchGo.On = true;
        while (AreIconsFlying)
            yield return Wait.Frame;
        yield return Wait.Real(Breath);
        watchGo.On = false;
        Action[] due = [.. waiting];
        waiting.Clear();
        foreach (var next in due)
            next();
    }

    private UIAnimItemInfo? SetOf(int itemId, UIAnimItemInfo? info) => itemId switch
    {
        1 => info ?? diamondInfo,
        2 => info ?? goldInfo,
        6 => powInfo,
        7 => expInfo,
        8 => taskInfo,
        12 => fcExpInfo,
        13 => petExpInfo,
        36 => tlExpInfo,
        37 => deleteSkillExp,
        38 => edxchangeSkillExp,
        39 => upSkillExp,
        997 => treeExpInfo,
        998 => boxScoreInfo,
        999 => scoreInfo,
        10009 => tlExpInfo0,
        _ => null,
    };

    private void Arrive(UIAnimItemInfo info, Node icon, Node counter, Action? ac)
    {
        icon.Stop();
        Landed++;
        if (!isScaleCoin)
        {
            isScaleCoin = true;
            Node.Motion().Real().For(counter).ScaleTo(1.5f, 0.1f).ScaleTo(1, 0.1f).Then(() => isScaleCoin = false);
        }
        ac?.Invoke();
        uiAnimItemList.RemoveAll(flight => flight.Icon == icon);
        info.DisableObject(icon);
    }

    /// <summary>How the icons of one item burst, and where they go.</summary>
    public sealed class UIAnimItemInfo
    {
        public Template itemTemplate = null!;
        public int num;
        public float radiusMin;
        public float radiusMax;

        /// <summary>The counter that they fly to.</summary>
        public Node endPositionGo = null!;

        private readonly Queue<Node> storage = new();

        /// <summary>An icon that has flown before, if one is idle.</summary>
        public Node? recycleObject() => storage.TryDequeue(out var icon) ? icon : null;

        public void DisableObject(Node target)
        {
            target.On = false;
            storage.Enqueue(target);
        }
    }
}
