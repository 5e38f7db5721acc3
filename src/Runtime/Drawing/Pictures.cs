namespace Tovik.Runtime.Drawing;

/// <summary>All pictures of the baked content, by name.</summary>
public static class Pictures
{
    public static void Load(string folder) => _ = folder;

    public static Picture? Find(string name) => null;
}
