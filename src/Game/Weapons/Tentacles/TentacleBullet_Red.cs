using System.Numerics;

namespace Tovik.Game;

/// <summary>A line that a tentacle lashes out; its tip hurts whom it passes over.</summary>
public sealed class TentacleBullet_Red : AreaBullet
{
    /// <summary>What is seen from the root to the tip, and the tip, which is touched.</summary>
    public Node lineTrans = null!;
    public Node contactTrans = null!;

    /// <summary>Seconds of the tip's way, and how far it leads.</summary>
    public float lineLifeTime = 1;
    public float lineMoveLength = 40;

    private Vector3 way;
    private float moveTime;
    private bool isMove;

    public void InitData(WeaponSkillInfo info, Vector3 direction)
    {
        m_Info = info;
        way = direction * lineMoveLength;
        moveTime = 0;
        isMove = true;
        Node.Position = Node.Position with { Y = 0 };
        Node.Rotation = Turn.Look(direction);
        Reach(0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isMove || !GameManager.Instance.IsPlaying)
            return;
        moveTime += GameTime.Delta;
        if (moveTime < lineLifeTime)
        {
            Reach(moveTime / lineLifeTime);
            return;
        }
        isMove = false;
        GiveBack();
    }

    private void Reach(float share)
    {
        contactTrans.Position = Node.Position + way * share;
        lineTrans.Scale = new(1, 1, contactTrans.LocalPosition.Z);
    }
}
