namespace Tovik.Core;

/// <summary>Lets the button of a video grow and wiggle now and then, also while the run stands still.</summary>
public sealed class VedioButtonAnimation : Component
{
    /// <summary>Seconds before it does so first.</summary>
    public float beforeTime = 1.5f;

    protected override void OnEnable() => Run(Steps());

    private IEnumerator<Wait> Steps()
    {
        yield return Wait.Real(beforeTime);
        while (true)
        {
            yield return Wait.Until(Wiggle());
        }
    }

    private Tween Wiggle() => Node.Motion().Real()
        .ScaleTo(1, 0.5f).ScaleTo(1.3f, 0.2f)
        .TurnTo(5, 0.05f).TurnTo(-5, 0.1f).TurnTo(5, 0.1f).TurnTo(-5, 0.1f).TurnTo(5, 0.1f).TurnTo(-5, 0.1f).TurnTo(0, 0.05f)
        .ScaleTo(1, 0.2f).Wait(1.5f);
}
