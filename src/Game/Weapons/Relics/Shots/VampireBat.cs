using System.Numerics;

namespace Tovik.Game;

/// <summary>Flies to whoever is nearest to the hero, or circles him, and drains all whom it touches.</summary>
public sealed class VampireBat : RelicArea
{
    private const float Orbit = 7;
    private const float DegreesASecond = 200;

    /// <summary>It hunts within so many units of the hero.</summary>
    public float reach = 16;
    public float flySpeed = 55;

    /// <summary>Shown as it arrives and as it leaves.</summary>
    public Template? puffEffect;

    /// <summary>Thousandths of the damage that heal the hero.</summary>
    private int vampirePercent;

    /// <summary>Seen from the hero, who takes it along but must not swing it round as he turns.</summary>
    private Vector3 offset;

    public void IntData(int power, int percent)
    {
        (attackPower, vampirePercent, offset) = (power, percent, Vector3.Zero);
        Node.LocalPosition = offset;
        Puff();
    }

    public void Hide()
    {
        Release();
        Puff();
    }

    protected override void OnBuilt()
    {
        if (Get<PoolObject>() != null)
            throw new FormatException("the bat stays with its skill and must not have a PoolObject");
    }

    protected override void OnWake() => OnDealt = Drink;

    protected override void OnLateFrame()
    {
        var hero = Node.Parent!.Position;
        var goal = EnemySpawnerMgr.Instance.GetRadiusRecentlyEnemy(hero, reach) is { } prey
            ? prey.Position - hero
            : Vector3.Transform(new(0, 0, Orbit), Turn.About((float)(GameTime.Now * DegreesASecond % 360)));
        offset = Turn.Toward(offset, goal with { Y = 0 }, flySpeed * GameTime.Delta);
        Node.Position = hero + offset;
    }

    private void Drink(int damage)
    {
        if (vampirePercent > 0)
            Player.Instance.AddRealHp((int)MathF.Round(damage * vampirePercent * 0.001f));
    }

    private void Puff()
    {
        if (puffEffect != null)
            PoolManager.Instance.GetObject(puffEffect).Position = Node.Position;
    }
}
