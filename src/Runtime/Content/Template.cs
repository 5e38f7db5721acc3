using System.Xml.Linq;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Content;

/// <summary>An object of the content folder, ready to be copied into a scene by its name.</summary>
public sealed class Template : IShared
{
    private readonly Lazy<XElement> source;
    private readonly Lazy<Node> model;

    /// <summary>A template that a file describes, or an element of it.</summary>
    public Template(string name, string group, string file, XElement? source = null)
    {
        (Name, Group, File) = (name, group, file);
        this.source = new(() => source ?? Library.Read(file));
        model = new(() => Builder.Model(this));
    }

    /// <summary>A template made by code instead of a file.</summary>
    public Template(string name, Node model)
    {
        (Name, Group, File) = (name, "", "");
        source = new(() => throw new InvalidOperationException($"{name} has no file"));
        this.model = new(model);
    }

    public string Name { get; }

    /// <summary>The folder that it lies in.</summary>
    public string Group { get; }

    public string File { get; }

    /// <summary>The object that copies are made from. It never wakes.</summary>
    public Node Model => model.Value;

    internal XElement Source => source.Value;

    /// <summary>Makes a copy under a parent, or at the scene's root, that wakes at once unless the template is switched off.</summary>
    public Node Make(Node? parent = null) => Model.Copy(parent);

    public override string ToString() => Name;
}
