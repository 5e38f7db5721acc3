/*
 * Moves the arrow forward each frame at its own flySpeed, not at the speed in the weapon info.
 */
namespace Tovik.Game;

/// <summary>A great arrow that nothing stops.</summary>
public sealed class SSA_Arrow : StrikingBullet
{
    public float flySpeed = 30;

    public void InitData(WeaponSkillInfo info) => m_Info = info;

    protected override void OnFrame()
    {
        base.OnFrame();
        Node.Position += Node.Forward * (flySpeed * GameTime.Delta);
    }
}
