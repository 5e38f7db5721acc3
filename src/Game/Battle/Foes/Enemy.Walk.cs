using System.Numerics;

namespace Tovik.Game;

// How it walks: a pattern of steps, each with its own pace, towards the hero or straight on.
public sealed partial class Enemy
{
    public enum EnemyBehaviour
    {
        /// <summary>Turns towards the hero while it walks.</summary>
        Normal,

        /// <summary>Keeps its heading.</summary>
        Other,
    }

    /// <summary>Turning is told for this many frames a second.</summary>
    private const float TurnRate = 60;

    /// <summary>What is frozen or stunned doesn't turn.</summary>
    private const float LeastSpeedToTurn = 0.1f;

    /// <summary>The pattern, walked round and round.</summary>
    public List<MoveBehaviour> moveList = [];

    /// <summary>Share of the way to the hero's direction that it turns in a frame.</summary>
    public float rotateSmooth = 0.02f;

    /// <summary>One round of its gait takes as long as one of the pattern, so that it leaps when it jumps.</summary>
    public bool inStep;

    private int moveId;
    private float curBehaviourKeepTime;

    /// <summary>Neither stunned nor in ice, where it stays as it is, also in the air.</summary>
    private bool IsWalking => animator is { IsPlaying: true, Current: "Walk" };

    private float RunSpeed => moveList[moveId].speedP * m_runSpeed * SpeedFactor;

    /// <summary>How fast its gait runs.</summary>
    private float Pace
    {
        get
        {
            if (!inStep || animator == null)
                return 1;
            var round = 0f;
            foreach (var step in moveList)
                round += step.interival;
            return animator.Length("Walk") / round;
        }
    }

    /// <summary>Its gait begins anywhere, and would jump at the end of a pattern that begins elsewhere.</summary>
    private void ResetSteps()
    {
        (moveId, curBehaviourKeepTime) = (0, moveList[0].interival);
        if (inStep)
            animator?.Rewind();
    }

    private void Walk(float delta)
    {
        if (m_State != EnemyState.Run || m_Type is Enums.EnemyType.Punch or Enums.EnemyType.Boss)
            return;
        var at = Node.Position;
        if (moveList[moveId].behaviour == EnemyBehaviour.Normal && dizzySpeedF > 0 && iceBlockSpeedF > LeastSpeedToTurn)
            Node.Rotation = Quaternion.Lerp(Node.Rotation, Turn.Look(m_player.Position - at), MathF.Min(1, rotateSmooth * TurnRate * delta));
        at += Node.Forward * (RunSpeed * headway * delta);
        at += Pull(at, delta) + Push(at, delta) + aside * delta;
        Node.Position = at with { Y = 0 };
        if ((curBehaviourKeepTime -= delta) > 0)
            return;
        moveId = (moveId + 1) % moveList.Count;
        curBehaviourKeepTime = moveList[moveId].interival;
        if (inStep && moveId == 0 && IsWalking)
            animator?.Rewind();
    }

    /// <summary>One step of a pattern.</summary>
    public sealed class MoveBehaviour
    {
        public EnemyBehaviour behaviour;

        /// <summary>Seconds that it lasts.</summary>
        public float interival = 1;

        /// <summary>Its share of the usual speed.</summary>
        public float speedP = 1;
    }
}
