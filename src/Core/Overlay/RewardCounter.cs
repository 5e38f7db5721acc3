namespace Tovik.Core;

/// <summary>While it is shown, the flying icons of an item come here.</summary>
public sealed class RewardCounter : Component
{
    public int itemId;

    /// <summary>No dialog lies over it. A mask only keeps presses away.</summary>
    public bool IsSeen => Running && World.Current.Pointer.Top(Node.Area!.Middle, Node.Up<Canvas>())?.Node.Up<AbstractUIWindow>() is var over &&
        (over == Node.Up<AbstractUIWindow>() || over?.Get<MaskTip>() != null);

    protected override void OnEnable() => UIDynamicEffectMgr.Instance?.Counters.Add(this);

    protected override void OnDisable() => UIDynamicEffectMgr.Instance?.Counters.Remove(this);
}
