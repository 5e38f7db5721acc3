using System.Numerics;

namespace Tovik.Game;

/// <summary>The pet at the hero's side. It follows him, stops when he stands, and turns to whom it attacks.</summary>
public sealed partial class PetBehaviour : Component
{
    private const float Near = 1;
    private const float FarAway = 100;
    private const float TurnTime = 0.2f;

    /// <summary>Units above the ground, and from the hero.</summary>
    public float height = 2;
    public float distance = 6;

    /// <summary>Radians a second.</summary>
    public float rotationSpeed = 90;

    /// <summary>How fast it goes, against the hero, by its way to go in hundredths of a unit.</summary>
    public Curve speedCurve = null!;

    /// <summary>One for each kind of attack, asleep.</summary>
    public List<PetSkillAbstract> petSkillList = [];

    private readonly MoveState m_MoveState = new();

    private Node? targetTrans;
    private Vector3 targetPos;

    /// <summary>Whom the ray holds. The pet keeps looking there.</summary>
    private Node? attackTrans;
    private Enums.PetSkillType curSkillType;

    public static PetBehaviour? Instance
    {
        get => Global<PetBehaviour>.Value is { Destroyed: false } pet ? pet : null;
        private set => Global<PetBehaviour>.Value = value;
    }

    /// <summary>The power of its attack; 0 when no pet is here.</summary>
    public int Power { get; private set; }

    public PetInfo? Info { get; private set; }

    /// <summary>A run begins, or goes on: the pet that fights comes to the hero's side.</summary>
    public void InitPetData(Node target)
    {
        var mine = PetDataMgr.Instance.GetFightingPet();
        Come(target, mine?.Row, mine?.Power ?? 0);
    }

    /// <summary>Puts a pet of any power at his side, or nobody.</summary>
    public void Come(Node target, PetInfo? info, int power)
    {
        Node.On = true;
        (targetTrans, Info, Power) = (target, info, power);
        (m_MoveState.isMove, m_MoveState.moveType, m_MoveState.rotateType) = (true, 0, 0);
        attackTrans = null;
        curSkillType = Enums.PetSkillType.FireColumn;
        busy = 0;
        greetsIn = GreetsAfter;
        Node.Rotation = target.Rotation;
        Node.Position = targetPos = target.Position + new Vector3(distance, height, 0);
        HideEffect();
        ShowModel();
        TakeUpSkill();
    }

    /// <summary>It draws back and strikes. Until that is over it stands still or looks at its target, if the attack asks for it.</summary>
    public void SetSkillReleaseFactor(int moveState, int rotateState, Vector3 target, Enums.PetSkillType skillType)
    {
        (m_MoveState.moveType, m_MoveState.rotateType, curSkillType) = (moveState, rotateState, skillType);
        if (rotateState == 1)
            PetModeLookAt(target);
        busy = m_PetMode?.Anim.Length(nameof(Enums.AnimationClipType.Attack)) ?? 0;
        Show(Mood.Strikes);
    }

    /// <summary>The ray has let go.</summary>
    public void SetRotateType(int rotateType)
    {
        m_MoveState.rotateType = rotateType;
        attackTrans = null;
    }

    public void SetAttackTrans(Node trans) => attackTrans = trans;

    public void PetModeLookAt(Vector3 target)
    {
        var way = target with { Y = Node.Position.Y } - Node.Position;
        if (way != Vector3.Zero)
            Node.Motion().TurnTo(Turn.Look(way), TurnTime);
    }

    protected override void OnWake() => Instance = this;

    protected override void OnFrame()
    {
        if (petMode == null)
            return;
        var delta = GameTime.Delta;
        if (GameManager.Instance.IsPlaying && targetTrans.Exists() && !Player.Instance.IsDie)
            Accompany(targetTrans.Position, delta);
        Behave(delta);
    }

    private void Accompany(Vector3 hero, float delta)
    {
        // As it was in the last frame: by how much a long one takes the hero away says nothing of their distance.
        var left = Vector3.Distance(Node.Position, targetPos);
        var way = hero - Node.Position;
        var direction = way == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(way) with { Y = 0 };
        targetPos = (hero - direction * distance) with { Y = height };
        if (m_MoveState.isMove)
        {
            Follow(left, delta);
            m_MoveState.isMove = Vector3.DistanceSquared(Node.Position, targetPos) > Near * Near;
        }
        else
            m_MoveState.isMove = left > distance;
    }

    private void Follow(float left, float delta)
    {
        if (m_MoveState.moveType == 0)
        {
            var speed = Player.Instance.m_Struct.GetMoveSpeed() * speedCurve.At(Math.Clamp(left / FarAway, 0, 1));
            Node.Position = Turn.Toward(Node.Position, targetPos, speed * delta);
        }
        var goal = m_MoveState.rotateType == 0 ? targetPos
            : curSkillType == Enums.PetSkillType.WrongLocked && attackTrans.Exists() ? attackTrans.Position
            : Node.Position;
        var way = (goal - Node.Position) with { Y = 0 };
        if (way.LengthSquared() > 0.01f)
            Node.Rotation = Turn.Toward(Node.Rotation, Turn.Look(way), float.RadiansToDegrees(rotationSpeed) * delta);
    }

    private void TakeUpSkill()
    {
        foreach (var skill in petSkillList)
            skill.Node.On = false;
        if (Info == null || ConfigAssetsMgr.Instance._PetAtkSkillConfig.GetInfo(Info.audioSkillId) is not { } row
            || petSkillList.Find(skill => skill.type == row.type) is not { } mine)
            return;
        mine.Node.On = true;
        mine.InitData();
    }

    private sealed class MoveState
    {
        public bool isMove;

        /// <summary>0: it may go.</summary>
        public int moveType;

        /// <summary>0: it looks where it goes.</summary>
        public int rotateType;
    }
}
