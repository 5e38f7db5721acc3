namespace Tovik.Core;

/// <summary>Lets the clips of an object run on while the game stands still.</summary>
public sealed class AnimationRealTimePlay : Component
{
    /// <summary>The animator beside it when nothing else is said.</summary>
    public Animator? mAnim;

    protected override void OnWake()
    {
        mAnim ??= Get<Animator>();
        if (mAnim != null)
            mAnim.real = true;
    }

    protected override void OnEnable() => InitTime();

    public void InitTime()
    {
        if (mAnim is { IsPlaying: true })
            mAnim.Rewind();
    }
}
