using System.Xml.Linq;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Pictures;

/// <summary>
/// Layers that several pictures of a list share. A use names the template: its attributes go into the holes, "{wood}" becomes
/// what it says for wood, and whatever stands inside it is drawn on top.
/// </summary>
internal static class Templates
{
    /// <summary>Puts the layers in place of each use, and leaves only the pictures in the list.</summary>
    public static void Fill(string file, XElement list)
    {
        var templates = new Dictionary<string, XElement>();
        foreach (var template in list.Elements("Template").ToList())
        {
            template.Remove();
            if (!templates.TryAdd(new Attributes(file, template).Required("name"), template))
                throw ContentError.At(file, template, $"There are two templates named {template.Attribute("name")!.Value}");
        }
        if (templates.Count > 0)
            Fill(list, []);

        // None can stand in itself.
        void Fill(XElement parent, List<string> around)
        {
            foreach (var element in parent.Elements().ToList())
            {
                Fill(element, around);
                var name = element.Name.LocalName;
                if (!templates.TryGetValue(name, out var template))
                    continue;
                if (around.Contains(name))
                    throw ContentError.At(file, element, $"{name} stands in itself");
                var filled = Fitted(template, element);
                Fill(filled, [.. around, name]);
                var layers = filled.Elements().ToList();
                layers.Remove();
                // What is left of the use is the place and the effects that any layer can have.
                element.Name = "Group";
                element.AddFirst(layers);
            }
        }
    }

    /// <summary>A copy of the template with the values that a use gives it, which the use then no longer has.</summary>
    private static XElement Fitted(XElement template, XElement use)
    {
        var copy = Library.Copy(template);
        foreach (var hole in template.Attributes().Where(attribute => attribute.Name != "name"))
        {
            var value = use.Attribute(hole.Name)?.Value ?? hole.Value;
            use.SetAttributeValue(hole.Name, null);
            foreach (var attribute in copy.Descendants().Attributes())
                attribute.Value = attribute.Value.Replace($"{{{hole.Name}}}", value, StringComparison.Ordinal);
        }
        return copy;
    }
}
