using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// A crown that hunts by itself until the run ends: it flies through the nearest enemy and some way on, then looks for the
/// next. Now and then it goes into a frenzy. While there is nobody it waits beside the hero.
/// </summary>
public sealed class BoringCrown_Red : StrikingBullet
{
    private const float Ahead = 50;
    private const float Aside = 10;
    private const float Near = 3;

    /// <summary>How much faster it is in a frenzy.</summary>
    public float crizyParam = 2;
    public float crizyTime = 10;
    public float normalTime = 10;

    /// <summary>Its two looks.</summary>
    public Node mode_crizy = null!;
    public Node mode_normal = null!;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId = 1;

    private int curNumId = 1;
    private bool isSurroundPlayer;
    private bool isLookForward;
    private bool isCrizy;
    private float curTime;
    private float moveToPosTime;
    private float curSpeedRunTime;
    private float speedPercent = 1;

    private static Node Hero => Player.Instance.Node;

    private float Speed => m_Info.speed * speedPercent;

    /// <summary>The first of a pair waits to the right, the second to the left, and each further pair behind the one before: from one place they would fly as one.</summary>
    private Vector3 WaitingPlace => Hero.Position with { Y = Node.Position.Y } + new Vector3(curNumId % 2 == 1 ? Aside : -Aside, 0, (curNumId - 1) / 2 * -Aside);

    public void InitData(WeaponSkillInfo info, int numId)
    {
        (m_Info, curNumId) = (info, numId);
        StartCrizy(false);
        LockingTarget();
        // Whatever it hunts, it leaves the hero any way it likes.
        Node.Rotation = Turn.About(Rand.Int(-180, 180));
    }

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        base.OnRefreshInfo(type);
        Node.Scale = new(m_Info.size);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        if (isSurroundPlayer)
        {
            Wait(delta);
            return;
        }
        if ((curTime += delta) >= m_Info.cd / speedPercent + moveToPosTime)
            LockingTarget();
        Node.Position += Node.Forward * (Speed * delta);
        if ((curSpeedRunTime += delta) >= (isCrizy ? crizyTime : normalTime))
            StartCrizy(!isCrizy);
    }

    private void LockingTarget()
    {
        (isSurroundPlayer, isLookForward, curTime) = (false, false, 0);
        var target = Player.Instance.GetCloseInEnemy(attackQueueId);
        isSurroundPlayer = target == null;
        var way = (target?.Position ?? Hero.Position + new Vector3(0, 0, Ahead)) - Node.Position;
        way.Y = 0;
        Node.Rotation = Turn.Look(way);
        moveToPosTime = way.Length() / Speed;
    }

    private void Wait(float delta)
    {
        var place = WaitingPlace;
        if (isLookForward)
            Node.Position = place;
        else
        {
            Node.Rotation = Turn.Look(place - Node.Position);
            Node.Position += Node.Forward * (Speed * delta);
            if (Vector3.DistanceSquared(Node.Position, place) < Near * Near)
                (isLookForward, Node.Rotation) = (true, Quaternion.Identity);
        }
        if (Player.Instance.GetEnyoneEnemy(attackQueueId) != null)
            LockingTarget();
    }

    private void StartCrizy(bool isFlag)
    {
        (isCrizy, curSpeedRunTime, speedPercent) = (isFlag, 0, isFlag ? crizyParam : 1);
        (mode_crizy.On, mode_normal.On) = (isFlag, !isFlag);
    }
}
