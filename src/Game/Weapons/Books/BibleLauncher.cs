namespace Tovik.Game;

/// <summary>Opens a book before the hero again and again.</summary>
public sealed class BibleLauncher : SingleLauncher
{
    private bool isBibleRed;

    protected override void ReadPerks() => isBibleRed = Player.Instance.m_WeaponStruct.isBibleRed;

    protected override int Shoot()
    {
        PlayShot();
        Take<Bible>(Node.Position, Player.Instance.Node.Rotation).InitData(info, isBibleRed);
        return 1;
    }
}
