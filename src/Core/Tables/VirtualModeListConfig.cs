namespace Tovik.Core;

/// <summary>A list of pictures or templates that tables name: a picture list of the art folder, or folders of objects.</summary>
public sealed class VirtualModeListConfig(params string[] lists)
{
    public Template? GetObject(string name)
    {
        if (Library.Find(name) is { } template && lists.Contains(template.Group))
            return template;
        Debugger.LogError("Cannot find mode with name " + name);
        return null;
    }

    public Picture? GetSprite(string name)
    {
        foreach (var list in lists)
            if (Pictures.Find($"{list}/{name}") is { } picture)
                return picture;
        Debugger.LogError("Cannot find Sprite with name " + name);
        return null;
    }
}
