namespace Tovik.Game;

/// <summary>A spear that darts ahead and is gone; with a perk it flies on.</summary>
public sealed class SSA_Spear : StrikingBullet
{
    /// <summary>It darts as far as it would get in this time at this speed.</summary>
    public float sprintTime = 0.2f;
    public float sprintSpeed = 60;

    /// <summary>Its two looks.</summary>
    public Node sprintGo = null!;
    public Node flyGo = null!;

    private bool isChangeMoveState;

    public void InitData(WeaponSkillInfo info)
    {
        (m_Info, isChangeMoveState) = (info, Player.Instance.m_SpecialStruct.SSA_isSpearGrowUp);
        (sprintGo.On, flyGo.On) = (!isChangeMoveState, isChangeMoveState);
        Get<PoolObject>()!.SetTime(info.duration);
        if (!isChangeMoveState)
            Node.Motion().MoveTo(Node.Position + Node.Forward * (sprintSpeed * sprintTime), info.duration).Ease(Ease.OutQuint);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isChangeMoveState)
            Node.Position += Node.Forward * (m_Info.speed * GameTime.Delta);
    }
}
