/*
 * Counts down from lifeTime whenever the object is switched on and gives it back to PoolManager
 * when the count drops below zero.
 */
namespace Tovik.Core;

/// <summary>Returns its pooled object after a lifetime of game time.</summary>
public sealed class PoolObject : Component
{
    public bool isAutoRecycle = true;
    public float lifeTime = 3;

    private float curTime;

    /// <summary>
    /// Call it after switching the object on, as OnEnable puts lifeTime back.
    /// </summary>
    public void SetTime(float time) => curTime = time;

    protected override void OnEnable() => curTime = lifeTime;

    protected override void OnFrame()
    {
        // A returned copy stays on while it rests; the negative count keeps it from being given
        // back again in each frame.
        if (!isAutoRecycle || curTime < 0)
            return;
        curTime -= GameTime.Delta;
        if (curTime < 0)
            PoolManager.Instance.RecycleObject(Node);
    }
}
