namespace Tovik.Game;

/// <summary>Something that is seen on the hero for as long as a perk lasts. It springs up, and shrinks away.</summary>
public sealed class Sign : Component
{
    private const float Grows = 0.25f;
    private const float Small = 0.05f;

    /// <summary>Heard as it appears.</summary>
    public Clip? clip;

    private Tween motion;
    private Action? hide;

    public bool IsShown { get; private set; }

    public void Show(bool shown)
    {
        if (shown == IsShown)
            return;
        IsShown = shown;
        motion.Stop();
        if (!shown)
        {
            motion = Node.Motion().ScaleTo(Small, Grows).Then(hide ??= () => Node.On = false);
            return;
        }
        (Node.Scale, Node.On) = (new(Small), true);
        motion = Node.Motion().ScaleTo(1, Grows).Ease(Ease.OutBack);
        SoundSys.Instance?.PlayerSoundEffect(clip);
    }
}
