/*
 * Lets a boss chest rest on the ground, then moves it towards the ground point that lies under its
 * slot on the screen. On arrival it tells PlayWindow to count the chest and returns its node to
 * the pool.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The chest of a boss: lies there for a while, then flies into its place on the screen.</summary>
public sealed class StageBoxFly : Component
{
    private const float RestTime = 5;
    private const float FlyHeight = 1;
    private const float Near = 0.5f;

    public float moveSpeed = 60;

    private Node? target;
    private bool isMove;

    public void InitData(int index)
    {
        isMove = false;
        target = PlayWindow.Instance?.boxList[index].Node;
        Delay.DelayInvoke(this, () => isMove = true, RestTime, true);
    }

    protected override void OnFrame()
    {
        if (!isMove || World.Current.Drawn.Camera is not { } camera)
            return;
        // Place is measured from the middle of the canvas, the viewport from its corner: 0 becomes
        // 0.5, a quarter of the canvas becomes 0.75. Without a target the chest heads for the
        // middle.
        var slot = (target?.Area?.Place ?? default) / World.Current.Display.Canvas + new Vector2(0.5f);
        // Worked out anew each frame, since the ground under the slot shifts with the camera.
        var targetPos = camera.ToGround(slot) with { Y = FlyHeight };
        Node.Position = Turn.Toward(Node.Position, targetPos, moveSpeed * GameTime.Delta);
        if (Vector3.Distance(Node.Position, targetPos) > Near)
            return;
        isMove = false;
        PlayWindow.Instance?.AddBossBox();
        PoolManager.Instance.RecycleObject(Node);
    }
}
