namespace Tovik.Game;

/// <summary>A fan of lightning: everybody in it is hit once, as it flares up.</summary>
public sealed class Bullet_ThunderFire : AbstractBullet
{
    /// <summary>Units that it reaches at size 1.</summary>
    public const float Length = 10;

    /// <summary>Degrees that it is wide.</summary>
    public float angle = 60;

    private readonly Sector sector = new();

    public void InitData(PetAtkSkillInfo info, int basePower)
    {
        TakePower(info, basePower);
        foreach (var shape in sector.Search(Node, Length * info.size, angle))
            if (shape.Node.Up<Enemy>() is { } enemy)
                HitByPet(enemy);
            else
                shape.Node.Up<SupplyBox>()?.Drop();
        PlayClip();
    }
}
