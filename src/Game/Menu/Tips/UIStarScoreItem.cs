/*
 * A tap hands the star's number to the tip above it, which calls Light on its stars in return.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>One star of the rating.</summary>
public sealed class UIStarScoreItem : Component
{
    public int startId = 1;
    public Node litGo = null!;

    private Tween lighting;

    public void Btn_OnClick() => Node.Up<FiveStarTip>()!.Refresh(startId);

    public void Light(bool isLit, float delay)
    {
        if (litGo.On == isLit)
            return;
        // A tween still waiting from an earlier tap would otherwise go on to sound and scale the
        // star.
        lighting.Stop();
        (litGo.On, litGo.Scale) = (isLit, Vector3.Zero);
        if (isLit)
            lighting = litGo.Motion().Real().Wait(delay).Then(() => SoundSys.Instance?.PlaySoundTone(startId - 1, 1, 1)).ScaleTo(1.35f, 0.12f).ScaleTo(1, 0.12f);
    }

    public void Beckon(float delay) => Node.Motion().Real().Wait(delay).ScaleTo(1.2f, 0.1f).ScaleTo(1, 0.1f);
}
