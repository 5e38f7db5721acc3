namespace Tovik.Core;

/// <summary>What shows itself once and is gone: the clip that moves it calls the end.</summary>
public sealed class Banner : Component
{
    /// <summary>It belongs to the run: while that stands still, as under the cards, it waits unseen.</summary>
    public bool waits;

    public void End() => Node.Destroy();

    /// <summary>Those that waited together come one after the other.</summary>
    private bool IsFirst()
    {
        foreach (var other in Node.Parent!.Children)
            if (other.On && other.Get<Banner>() is { waits: true } banner)
                return banner == this;
        return true;
    }

    protected override void OnLateFrame()
    {
        if (!waits || Get<Animator>() is not { } animator)
            return;
        var held = GameTime.Scale == 0 || !IsFirst();
        animator.SetSpeed(animator.start, held ? 0 : 1);
        if (held)
            Get<Group>()!.alpha = 0;
    }
}
