using System.Numerics;

namespace Tovik.Core;

// Rewards that burst out of where they were won and fly to their counters.
public sealed partial class UIDynamicEffectMgr
{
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

    private readonly List<Node> uiAnimItemList = [];
    private bool isScaleCoin;

    public bool AreIconsFlying => uiAnimItemList.Count > 0;

    /// <summary>The counters that open screens show, the latest last.</summary>
    internal List<RewardCounter> Counters { get; } = [];

    /// <summary>The icons of an item with their sound; nothing for items that have none.</summary>
    /// <param name="info">Another set for diamonds or gold, such as that of a mini-game.</param>
    public void CreateCurrencyEffect(int itemId, Node startTrans, UIAnimItemInfo? info = null)
    {
        if (SetOf(itemId, info) is not { } set)
            return;
        Fly(set, startTrans, info == null && CounterOf(itemId) is { } counter ? counter.Node : set.endPositionGo, null);
        SoundSys.Instance?.PlaySoundByType(itemId switch
        {
            1 => SoundType.CurrencyEffect_Diamond,
            2 => SoundType.CurrencyEffect_Gold,
            7 => SoundType.CurrencyEffect_Exp,
            _ => SoundType.CurrencyEffect_Pow,
        });
    }

    /// <param name="ac">Called for each icon that arrives.</param>
    public void CreateEffect(UIAnimItemInfo info, Node startTrans, Action? ac) => Fly(info, startTrans, info.endPositionGo, ac);

    internal RewardCounter? CounterOf(int itemId)
    {
        for (var i = Counters.Count - 1; i >= 0; i--)
            if (Counters[i].itemId == itemId)
                return Counters[i];
        return null;
    }

    private void Fly(UIAnimItemInfo info, Node from, Node to, Action? ac)
    {
        var (start, end) = (UIAnchoredPositionChange(from), UIAnchoredPositionChange(to));
        info.endPositionGo.Up<WalletBar>()?.Appear();
        for (var i = 0; i < info.num; i++)
        {
            var icon = info.recycleObject() ?? info.itemTemplate.Model.Copy(Node, false);
            icon.Area!.Offset = start;
            icon.LocalRotation = Quaternion.Identity;
            var (x, y) = MathF.SinCos(i * MathF.Tau / info.num);
            icon.Motion().Real()
                .OffsetTo(start + new Vector2(x, y) * Rand.Float(info.radiusMin, info.radiusMax), 0.33f)
                .OffsetTo(end, Rand.Float(0.55f, 1.05f)).Ease(Ease.InSine)
                .Then(() => Arrive(info, icon, to.Get<RewardCounter>() is { IsSeen: false } ? info.endPositionGo : to, ac));
            uiAnimItemList.Add(icon);
            icon.On = true;
        }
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
        if (!isScaleCoin)
        {
            isScaleCoin = true;
            Node.Motion().Real().For(counter).ScaleTo(1.5f, 0.1f).ScaleTo(1, 0.1f).Then(() => isScaleCoin = false);
        }
        ac?.Invoke();
        uiAnimItemList.Remove(icon);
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
