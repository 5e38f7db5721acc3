namespace Tovik.Game;

/// <summary>Chests along a bar of points. Each has an equal share of it, however far apart their points are.</summary>
public sealed class UIMilestones : Component
{
    private const float GrowTime = 0.5f;

    public Image fillImage = null!;

    /// <summary>How much of its picture a share of the bar is, where that isn't the same.</summary>
    public Curve? shape;
    public List<UIMilestone> chestList = [];

    /// <summary>Open chests still show what was in them.</summary>
    public bool remembers;

    private float shown = -1;

    /// <param name="claim">Gets the place of a reached chest that was tapped, from 0.</param>
    public void Show(int points, IReadOnlyList<Milestone> steps, Action<int> claim)
    {
        for (var i = 0; i < chestList.Count; i++)
        {
            var place = i;
            chestList[i].Node.On = i < steps.Count;
            if (i < steps.Count)
                chestList[i].Show(steps[i], points, () => claim(place));
        }
        Grow(shape?.At(FillAt(points, steps)) ?? FillAt(points, steps));
    }

    /// <summary>How much of the bar so many points fill.</summary>
    public static float FillAt(int points, IReadOnlyList<Milestone> steps)
    {
        var passed = steps.TakeWhile(step => step.Points < points).Count();
        if (passed == steps.Count)
            return 1;
        var from = passed == 0 ? 0 : steps[passed - 1].Points;
        return (passed + (points - from) / (float)(steps[passed].Points - from)) / steps.Count;
    }

    protected override void OnDisable() => shown = -1;

    private void Grow(float fill)
    {
        fillImage.Node.Stop();
        if (shown < 0 || fill <= shown)
            fillImage.fill = fill;
        else
            fillImage.Motion().Real().FillTo(fill, GrowTime).Then(() =>
            {
                if (fill >= 1)
                    SoundSys.Instance?.PlaySoundByType(SoundType.BarFull);
            });
        shown = fill;
    }
}
