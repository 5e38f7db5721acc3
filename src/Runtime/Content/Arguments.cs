using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Tovik.Runtime.Content;

/// <summary>
/// Puts the attributes of a use into a template of the theme: "{text}" becomes what the use says for text, or what the
/// template says itself. The children of a use go where the template has its Slot, or into its outermost element.
/// </summary>
internal static partial class Arguments
{
    public static XElement Fill(Builder builder, XElement template, XElement? use)
    {
        var filled = new XElement(template);
        var values = template.Attributes().Where(a => a.Name != "name").ToDictionary(a => a.Name.LocalName, a => a.Value);
        var outermost = filled.Elements().Single();
        foreach (var attribute in use?.Attributes() ?? [])
        {
            var name = attribute.Name.LocalName;
            if (values.ContainsKey(name))
                values[name] = attribute.Value;
            else if (Places.Has(name))
                outermost.SetAttributeValue(name, attribute.Value);
            else
                throw builder.Error(attribute, $"{use!.Name.LocalName} has no \"{name}\"");
        }
        foreach (var attribute in filled.Descendants().Attributes())
            if (attribute.Value.Contains('{'))
                attribute.Value = Hole().Replace(attribute.Value, hole => values.GetValueOrDefault(hole.Groups[1].Value, hole.Value));
        var slot = filled.Descendants("Slot").FirstOrDefault();
        var children = use?.Elements().ToArray() ?? [];
        if (slot == null)
            outermost.Add(children);
        else
            slot.ReplaceWith(children);
        // An attribute left empty says nothing, so a template can pass on what its use may leave out.
        filled.Descendants().Attributes().Where(a => a.Value.Length == 0).Remove();
        return filled;
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Hole();
}
