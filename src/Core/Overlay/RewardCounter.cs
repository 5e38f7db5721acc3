namespace Tovik.Core;

/// <summary>While it is shown, the flying icons of an item come here.</summary>
public sealed class RewardCounter : Component
{
    public int itemId;

    /// <summary>No dialog lies over it.</summary>
    public bool IsSeen => Running && World.Current.Pointer.Top(Node.Area!.Middle, Node.Up<Canvas>())?.Node.Up<AbstractUIWindow>() == Node.Up<AbstractUIWindow>();

    protected override void OnEnable() => UIDynamicEffectMgr.Instance?.Counters.Add(this);

    protected override void OnDisable() => UIDynamicEffectMgr.Instance?.Counters.Remove(this);
}
