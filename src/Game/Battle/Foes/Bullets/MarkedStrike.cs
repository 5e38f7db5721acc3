namespace Tovik.Game;

/// <summary>Harm that comes down on a place, after the mark on the ground has said so for a while.</summary>
public abstract class MarkedStrike : EnemyBulletBase
{
    public float redius = 10;

    /// <summary>Seconds from the mark to the strike.</summary>
    public float waitingTime = 1.5f;

    public Warning warningGo = null!;

    private float curWarningTime;
    private bool isWarning;

    protected abstract void Strike();

    /// <summary>What goes on after the strike began.</summary>
    protected virtual void Follow(float delta) { }

    protected void Warn(float seconds)
    {
        (isWarning, curWarningTime) = (true, 0);
        warningGo.Around(redius, seconds);
    }

    protected override void UpdateBase(float delta)
    {
        if (!isWarning)
            Follow(delta);
        else if ((curWarningTime += delta) >= waitingTime)
        {
            isWarning = false;
            Strike();
        }
    }
}
