namespace Tovik.Game;

/// <summary>The light that stays where a bolt has struck.</summary>
public sealed class ApolloLightBullet : RelicArea
{
    public void InitData(int power) => attackPower = power;

    protected override void OnBuilt()
    {
        if (Get<PoolObject>() == null)
            throw new FormatException("light that stays needs a PoolObject, or it stays for ever");
    }
}
