using System.Numerics;

namespace Tovik.Game;

/// <summary>Aims, holds his breath and dashes, several times in a row.</summary>
public sealed class SprintSkill : BossSkillComponent
{
    private enum Step { Aiming, Pausing, Dashing }

    private const float EdgeMargin = 7;

    public int sprintTotalNum = 3;
    public float sprintLength = 50;

    /// <summary>Seconds of aiming before the first dash and before the others.</summary>
    public float followTime_Start = 0.6f;
    public float followTime_Other = 0.6f;

    /// <summary>Seconds between aiming and dashing: time to step aside.</summary>
    public float sprintWaitingTime = 0.2f;

    /// <summary>Units a second of a dash.</summary>
    public float pullSpeed = 15;

    public string clipName_02 = "Sprint";
    public float clipSpeed_02 = 1;

    /// <summary>The strip on the ground along which he is going to dash.</summary>
    public Warning? warningGo;
    public Node? sprintEffecGo;

    private Step step;
    private float curTime;
    private int sprintNumber;
    private Vector3 targetPos;

    /// <summary>Seconds after which he would be there. Another boss may stand in his way.</summary>
    private float dashTime;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Sprint;

    public override void Clear()
    {
        base.Clear();
        warningGo?.Hide();
        sprintEffecGo?.On = false;
    }

    public override void OnStartSkill()
    {
        sprintNumber = 0;
        sprintEffecGo?.On = false;
        Aim();
        Play(clipName_02, clipSpeed_02);
    }

    protected override void UpdateSkill(float delta)
    {
        curTime += delta;
        if (step == Step.Aiming)
        {
            Face(HeroLevel);
            if (curTime < FollowTime)
                return;
            var way = HeroPlace - Node.Position;
            var ahead = way == Vector3.Zero ? Node.Forward : Vector3.Normalize(way);
            targetPos = m_Boss.Arena.Keep(m_Boss.EndOfWay(ahead, sprintLength) with { Y = Node.Position.Y }, EdgeMargin);
            (step, curTime) = (Step.Pausing, 0);
        }
        else if (step == Step.Pausing)
        {
            Face(targetPos);
            if (curTime < sprintWaitingTime)
                return;
            (step, curTime) = (Step.Dashing, 0);
            dashTime = Vector3.Distance(Node.Position, targetPos) / pullSpeed;
            warningGo?.Hide();
            sprintEffecGo?.On = true;
        }
        else if (m_Boss.GoTo(targetPos, pullSpeed * delta) || curTime >= dashTime || HasRunPast)
        {
            sprintEffecGo?.On = false;
            if (++sprintNumber < sprintTotalNum)
                Aim();
            else
                OnEndSkill();
        }
    }

    /// <summary>The hero lies behind him and out of his picture: nothing is left to hit on this way.</summary>
    private bool HasRunPast => m_Boss.IsOutOfSight && Vector3.Dot(targetPos - Node.Position, HeroPlace - Node.Position) < 0;

    private float FollowTime => sprintNumber == 0 ? followTime_Start : followTime_Other;

    private void Aim()
    {
        (step, curTime) = (Step.Aiming, 0);
        // Or the strip would flash up along his last dash.
        Face(HeroLevel);
        warningGo?.Ahead(sprintLength, FollowTime + sprintWaitingTime);
    }
}
