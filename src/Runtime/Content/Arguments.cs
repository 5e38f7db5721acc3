using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Tovik.Runtime.Content;

/// <summary>
/// Puts the attributes of a use into a template of the theme: "{text}" becomes what the use says for text, or what the
/// template says itself. The children of a use go where the template has its Slot, or into its outermost element. An element with if="{icon}" is left out when there is no icon.
/// </summary>
internal static partial class Arguments
{
    public static XElement Fill(Builder builder, XElement template, XElement? use)
    {
        var filled = Library.Copy(template);
        var values = template.Attributes().Where(a => a.Name != "name").ToDictionary(a => a.Name.LocalName);
        var outermost = filled.Elements().Single();
        foreach (var attribute in use?.Attributes() ?? [])
        {
            var name = attribute.Name.LocalName;
            if (values.ContainsKey(name))
                values[name] = attribute;
            else if (Places.Has(name))
                outermost.SetAttributeValue(name, attribute.Value);
            else
                throw builder.Error(attribute, $"{use!.Name.LocalName} has no \"{name}\"");
        }
        foreach (var attribute in filled.Descendants().Attributes())
            if (attribute.Value.Contains('{'))
                attribute.Value = Hole().Replace(attribute.Value, hole => Value(attribute, hole));
        var slot = filled.Descendants("Slot").FirstOrDefault();
        var children = use?.Elements().ToArray() ?? [];
        // Among the template's own elements they would pass for written in its file.
        foreach (var child in children)
            if (child.Annotation<string>() == null)
                child.AddAnnotation(child.BaseUri);
        children.Remove();
        if (slot == null)
            outermost.Add(children);
        else
            slot.ReplaceWith(children);
        filled.Descendants().Where(e => (string?)e.Attribute("if") is "").Remove();
        filled.Descendants().Attributes("if").Remove();
        // An attribute left empty says nothing, so a template can pass on what its use may leave out.
        filled.Descendants().Attributes().Where(a => a.Value.Length == 0).Remove();
        return filled;

        string Value(XAttribute attribute, Match hole)
        {
            if (!values.TryGetValue(hole.Groups[1].Value, out var value))
                return hole.Value;
            // A value that can't be used is a mistake where it was written, not here.
            attribute.AddAnnotation(value);
            return value.Value;
        }
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Hole();
}
