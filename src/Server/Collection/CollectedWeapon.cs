namespace Tovik.Server;

/// <summary>A weapon in the collection: each of its three rewards has a <see cref="CollectState"/>.</summary>
public sealed class CollectedWeapon
{
    public int normal;
    public int red;
    public int whole;
}
