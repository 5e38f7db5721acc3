namespace Tovik.Core;

/// <summary>A list of pictures or templates that tables name: a picture list of the art folder, or folders of objects.</summary>
public sealed class VirtualModeListConfig(params string[] lists)
{
    /// <summary>What a bundle has brought comes first.</summary>
    internal TemplateBundle? Bundled { get; set; }

    public Template? GetObject(string name)
    {
        if ((Bundled?.Templates.GetValueOrDefault(name) ?? Library.Find(name)) is { } template && lists.Contains(template.Group))
            return template;
        Debugger.LogError("Cannot find mode with name " + name);
        return null;
    }

    public Picture? GetSprite(string name)
    {
        if (Bundled?.ChapterPictures.GetValueOrDefault(name) is { } newer)
            return newer;
        foreach (var list in lists)
            if (Pictures.Find($"{list}/{name}") is { } picture)
                return picture;
        Debugger.LogError("Cannot find Sprite with name " + name);
        return null;
    }
}
