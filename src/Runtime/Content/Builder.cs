/*
 * Turns a template's XML into a tree of nodes with components, or copies a template's model into a
 * Scene. Build prepares the XML and hands it to Element, which picks Children, Piece or Copy by
 * the element's name and recurses through them. Plain values are set on the way, while references
 * and ids are queued in later and run once the whole tree stands. A Builder holds the file name
 * and queue of a single build, so Model makes a new one each time.
 */
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Content;

/// <summary>
/// Makes objects of XML trees. An element is a component, an attribute one of its public fields. What can be seen stands
/// on an object of its own; what only acts sits on the object around it. A template's name makes a copy of it.
/// </summary>
public sealed class Builder
{
    private readonly string file;
    private readonly List<Action> later = [];

    private Builder(string file) => this.file = file;

    internal static Node Model(Template template) => new Builder(template.File).Build(template);

    internal static Scene Scene(string name)
    {
        var template = Library.Template(name);
        var scene = new Scene(name);
        // Only the children move into the scene; the copy's outermost object is left behind.
        foreach (var child in template.Model.Copy(new Node(name)).Children.ToArray())
        {
            child.Leave();
            scene.Add(child);
        }
        return scene;
    }

    internal static ContentError Error(string file, XObject at, string what)
    {
        // Arguments.Fill notes on a filled attribute which attribute its value came from. A value
        // handed through two templates takes two steps here to reach the place where it was
        // written.
        while (at.Annotation<XAttribute>() is { } value)
            at = value;
        // The nearest note of a file wins, because children moved into a template would otherwise
        // count as written in the template's file.
        var origin = (at as XElement ?? at.Parent)?.AncestorsAndSelf().Select(e => e.Annotation<string>()).FirstOrDefault(f => f != null) ?? at.BaseUri;
        return new(origin == "" ? file : new Uri(origin).LocalPath, ((IXmlLineInfo)at).LineNumber, what);
    }

    private Node Build(Template template)
    {
        // A copy, since Arguments.Fill takes the children out of an element that uses a theme
        // template, and the source must keep them for the next build.
        var source = Library.Copy(template.Source);
        var element = template.Group == "theme" ? Arguments.Fill(this, source, null).Elements().Single() : source;
        var root = new Node(template.Name);
        Element(element, null, root);
        root.Name = template.Name;
        // By now a reference may name an object written further down. The steps run in document
        // order, so a list field gets its ids in that order too.
        foreach (var step in later)
            step();
        return root;
    }

    /// <summary>Builds an element below a parent, or as the given object.</summary>
    private void Element(XElement element, Node? parent, Node? own = null)
    {
        // The order of the cases decides a shared name: a component goes before a template.
        var name = element.Name.LocalName;
        if (name == "Node")
            Children(element, Object(element, parent, own));
        else if (Library.Kind(name) is { } kind)
            Piece(element, kind, parent, own);
        else if (Library.Find(name) is { } template)
            Copy(element, template, parent, own);
        else
            throw Error(element, $"there is no component or template \"{name}\"");
    }

    private Node Object(XElement element, Node? parent, Node? own, Type? kind = null)
    {
        var node = own ?? new Node(element.Name.LocalName);
        if (kind?.IsSubclassOf(typeof(Widget)) == true || parent?.Area != null || Places.NeedArea(element, kind))
            Area.Of(node);
        if (own == null)
            parent!.Add(node);
        Place(node, element, kind);
        return node;
    }

    private void Place(Node node, XElement element, Type? kind = null)
    {
        if (element.Attribute("id") is { } id)
        {
            node.Name = id.Value;
            // The name counts at once, but the field must wait: the component that has it may be
            // written after this element.
            later.Add(() => Fill(node, id));
        }
        Places.Set(this, node, element, kind);
    }

    private void Piece(XElement element, Type kind, Node? parent, Node? own)
    {
        var alone = kind.IsAssignableTo(typeof(IOwnNode));
        var node = alone || own != null ? Object(element, parent, own, kind) : parent!;
        var component = (Component)Activator.CreateInstance(kind)!;
        node.Add(component);
        // On an object of its own, the place attributes were already used by Object. A component
        // that joins its parent's object has no place, so each attribute must be one of its
        // fields.
        foreach (var attribute in element.Attributes())
            if (!(alone || own != null) || !Places.Has(attribute.Name.LocalName, kind))
                Set(node, component, kind, attribute.Name.LocalName, attribute.Value, attribute);
        foreach (var child in element.Elements())
        {
            if (kind.GetField(child.Name.LocalName) is { } field)
                Record(node, component, field, child);
            else if (alone || own != null)
                Element(child, node);
            else
                throw Error(child, $"{kind.Name} has no field \"{child.Name.LocalName}\"");
        }
        // References and ids are still unset when OnBuilt runs, as their steps wait for the whole
        // tree. A FormatException from it is reported at this element.
        try
        {
            component.OnBuilt();
        }
        catch (FormatException error)
        {
            throw Error(element, error.Message);
        }
    }

    private void Copy(XElement element, Template template, Node? parent, Node? own)
    {
        if (template.Group == "theme")
        {
            // Built anew for each use, as the values for its holes differ. Arguments.Fill has
            // already put the place attributes on the outermost element, hence no Place here.
            Element(Arguments.Fill(this, template.Source, element).Elements().Single(), parent, own);
            return;
        }
        // Where a new object is wanted, the finished model is copied; an object that already
        // exists has the source built into it instead.
        if (own == null)
            own = template.Model.Copy(parent!);
        else
            Element(Library.Copy(template.Source), parent, own);
        Place(own, element);
        foreach (var attribute in element.Attributes().Where(attribute => !Places.Has(attribute.Name.LocalName)))
        {
            // What is no place is meant for a component of the file's outermost object.
            var name = attribute.Name.LocalName;
            var owner = own.Components.FirstOrDefault(component => component.GetType().GetField(name) != null) ?? throw Error(attribute, $"{template.Name} has no \"{name}\"");
            Set(own, owner, owner.GetType(), name, attribute.Value, attribute);
        }
        Children(element, own);
    }

    private void Children(XElement element, Node node)
    {
        foreach (var child in element.Elements())
            Element(child, node);
    }

    /// <summary>Reads an element that describes one value of a field: a record, or one entry of a list of them.</summary>
    private void Record(Node node, object owner, FieldInfo field, XElement element)
    {
        // Each element for a list adds one entry, so three elements of the same name make three.
        // Without a list, a later element replaces the earlier one.
        var list = Values.ListOf(field.FieldType);
        var type = list ?? field.FieldType;
        var record = Activator.CreateInstance(type) ?? throw Error(element, $"{type.Name} can't be written here");
        foreach (var attribute in element.Attributes())
            Set(node, record, type, attribute.Name.LocalName, attribute.Value, attribute);
        foreach (var child in element.Elements())
            Record(node, record, type.GetField(child.Name.LocalName) ?? throw Error(child, $"{type.Name} has no field \"{child.Name.LocalName}\""), child);
        // References inside the record are set later, so a record must be a class.
        if (list == null)
            field.SetValue(owner, record);
        else
            field.SetValue(owner, Values.Append(field.FieldType, field.GetValue(owner), record));
    }

    private void Set(Node node, object target, Type type, string name, string text, XObject at)
    {
        var field = type.GetField(name) ?? throw Error(at, $"{type.Name} has no field \"{name}\"");
        if (Values.IsReference(field.FieldType))
        {
            // The object may not exist yet, so the lookup waits for the end of the build. A name
            // that is not found then is an error at this attribute.
            later.Add(() => field.SetValue(target, Values.Resolve(field.FieldType, text, n => Named(node, n)) ?? throw Error(at, $"no object \"{text}\" for {type.Name}.{name}")));
            return;
        }
        if (!Values.TryRead(field.FieldType, text, out var value, out var why))
            throw Error(at, $"{type.Name}.{name}=\"{text}\": {why}");
        field.SetValue(target, value);
    }

    /// <summary>The object of that name in the smallest tree around the one that asks.</summary>
    private static Node? Named(Node at, string name) =>
        at.Name == name ? at : at.Find(name) ?? (at.Parent == null ? null : Named(at.Parent, name));

    /// <summary>An id fills the field of that name in the nearest component around it that has one.</summary>
    private void Fill(Node node, XAttribute id)
    {
        // The search begins at the parent, so components on the object itself are passed over.
        for (var at = node.Parent; at != null; at = at.Parent)
            foreach (var component in at.Components)
            {
                if (component.GetType().GetField(id.Value) is not { } field)
                    continue;
                var list = Values.ListOf(field.FieldType);
                var value = Values.Pick(list ?? field.FieldType, node) ??
                    throw Error(id, $"{component.GetType().Name}.{id.Value} wants a {(list ?? field.FieldType).Name}");
                // The same id on several elements collects them in a list field; in a single field
                // the last one stays.
                field.SetValue(component, list == null ? value : Values.Append(field.FieldType, field.GetValue(component), value));
                return;
            }
        throw Error(id, $"no component around has a field \"{id.Value}\"");
    }

    internal ContentError Error(XObject at, string what) => Error(file, at, what);
}
