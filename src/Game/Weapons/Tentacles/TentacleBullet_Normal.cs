/*
 * Flies a dart forward in each frame and turns it towards its target on the ground plane as long
 * as that target is not hidden. Once it hides, the dart keeps its last direction for LostTime and
 * is then recycled; if the target is gone altogether, that happens at once. Die raises isDie,
 * which keeps OnFrame and OnTouch from acting until InitData starts the dart again.
 */
namespace Tovik.Game;

/// <summary>A dart that follows its target and hits whoever comes first.</summary>
public sealed class TentacleBullet_Normal : StrikingBullet
{
    private const float LostTime = 0.3f;

    private Node? targetT;
    private IObjectState? targetState;
    private float hurtPercent = 1;
    private float timeHide;
    private bool isFreeDom;
    private bool isDie = true;

    public void InitData(WeaponSkillInfo info, Node target, float hurtP)
    {
        m_Info = info;
        targetT = target;
        targetState = target.Get<IObjectState>();
        hurtPercent = hurtP;
        (timeHide, isFreeDom, isDie) = (LostTime, false, false);
        Follow();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isDie || !GameManager.Instance.IsPlaying)
            return;
        Node.Position += Node.Forward * (m_Info.speed * GameTime.Delta);
        // A target without an IObjectState counts as hidden too. Once set, the flag stays, so a
        // target that shows itself again is not followed.
        isFreeDom |= targetState is not { IsHide: false };
        if (!targetT.Exists() || isFreeDom && (timeHide -= GameTime.Delta) <= 0)
            Die();
        else if (!isFreeDom)
            Follow();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!isDie && Meets(other.Node))
            Die();
    }

    protected override void OnEnemy(Enemy enemy)
    {
        Hit(enemy, (int)MathF.Round(hurtPercent * m_Info.attactPower));
        PlayClip();
    }

    private void Follow() => Node.Rotation = Turn.Look((targetT!.Position - Node.Position) with { Y = 0 });

    private void Die()
    {
        isDie = true;
        Recycle();
    }
}
