namespace Tovik.Game;

/// <summary>Throws a staff at anybody in reach, or ahead when there is nobody.</summary>
public sealed class AbyssStaffLauncher : SingleLauncher
{
    private const float Ahead = 30;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId = 1;

    protected override int Shoot()
    {
        var from = Node.Position;
        var to = Player.Instance.GetEnyoneEnemy(attackQueueId)?.Position ?? from + Node.Forward * Ahead;
        to.Y = from.Y;
        Take<AbyssStaff>(from, Turn.Look(to - from)).InitData(info, to);
        PlayShot();
        return 1;
    }
}
