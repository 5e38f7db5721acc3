/*
 * Throws an object from the boss to this node once the wait of MarkedStrike is over. InitData with
 * the boss starts the mark, Strike sends the object off, and Follow counts the flight until Land.
 * From then on Follow passes each frame to Remain.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A strike that the boss lobs onto its mark.</summary>
public abstract class LobbedStrike : MarkedStrike
{
    private const float Apex = 25;

    /// <summary>Seconds that it flies.</summary>
    public float moveTime = 1;

    /// <summary>What flies.</summary>
    public Node mode = null!;

    public Template? boomEffectGo;

    private Node? bossTrans;
    private float flown;
    private bool isFlying;

    /// <summary>Begins once more, now knowing who throws.</summary>
    public virtual void InitData(Node _bossTrans)
    {
        bossTrans = _bossTrans;
        isFlying = false;
        mode.On = false;
        // The mark covers wait and flight together, 1.5 + 1 = 2.5 seconds by default, so it is
        // full at the landing.
        Warn(waitingTime + moveTime);
    }

    protected abstract void Land();

    /// <summary>What goes on after the landing.</summary>
    protected virtual void Remain(float delta) { }

    protected override void Strike()
    {
        // Without a living boss there is nowhere to throw from, so it ends without landing.
        if (!bossTrans.Exists() || !bossTrans.Active)
        {
            BulletDie();
            return;
        }
        var (from, to) = (bossTrans.Position, Node.Position);
        mode.Position = from;
        mode.On = true;
        mode.Motion().MoveAlong([from, (from + to) / 2 + Vector3.UnitY * Apex, to], moveTime).Ease(Ease.Linear);
        (isFlying, flown) = (true, 0);
    }

    protected override void Follow(float delta)
    {
        if (!isFlying)
            Remain(delta);
        else if ((flown += delta) >= moveTime)
        {
            isFlying = false;
            warningGo.Hide();
            mode.On = false;
            Show(boomEffectGo);
            Land();
        }
    }
}
