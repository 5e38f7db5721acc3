using System.Numerics;

namespace Tovik.Game;

/// <summary>A ray that holds the nearest enemy until it falls or runs away. Then it rests.</summary>
public sealed class PetSkill_WrongLocked : PetSkillAbstract
{
    public float triggerRadius = 50;

    /// <summary>The ray stands where it leaves the pet.</summary>
    public Bullet_WrongLocked wrongLockedMode = null!;

    private Node? targetGo;
    private float cd;

    /// <summary>It is rested: it looks for somebody, or holds him.</summary>
    private bool isHurt;

    public override void InitData()
    {
        base.InitData();
        (cd, isHurt, targetGo) = (0, false, null);
        if (m_AtkInfo is not { } info)
            return;
        wrongLockedMode.Node.Scale = new(info.size);
        wrongLockedMode.InitData(info, attackPowerBase);
    }

    protected override void Act(PetAtkSkillInfo info, float delta)
    {
        if (!isHurt)
        {
            if ((cd += delta) < info.cd)
                return;
            (cd, isHurt) = (0, true);
        }
        if (targetGo == null)
            Search(info);
        else if (!PetBehaviour.IsAlive(targetGo) || Vector3.Distance(targetGo.Position, Node.Position) > triggerRadius)
            LetGo();
    }

    private void Search(PetAtkSkillInfo info)
    {
        if (Pet.GetCloseInEnemy(triggerRadius) is not { } found)
            return;
        targetGo = found;
        wrongLockedMode.SetTarget(found);
        Pet.SetSkillReleaseFactor(info.moveType, info.rotateType, found.Position, type);
        Pet.SetAttackTrans(found);
    }

    private void LetGo()
    {
        (isHurt, targetGo) = (false, null);
        wrongLockedMode.Hide();
        Pet.SetRotateType(0);
    }
}
