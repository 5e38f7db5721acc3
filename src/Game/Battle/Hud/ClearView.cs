namespace Tovik.Game;

/// <summary>Lies over the field, and fades while a shot at the hero is under it.</summary>
public sealed class ClearView : Component
{
    private const float Clear = 0.3f;

    /// <summary>How much it fades in a second, and comes back.</summary>
    private const float Pace = 5;

    private Group group = null!;

    protected override void OnWake() => group = Node.Add<Group>();

    protected override void OnFrame() =>
        group.alpha = Math.Clamp(group.alpha + (HidesShot() ? -Pace : Pace) * GameTime.Delta, Clear, 1);

    private bool HidesShot()
    {
        foreach (var shot in EnemyBulletSpawner.Instance.Bullets)
            if (Node.Area!.Contains(UIDynamicEffectMgr.Instance.WorldToScreen(shot)))
                return true;
        return false;
    }
}
