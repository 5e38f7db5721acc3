using System.Reflection;
using Tovik.Runtime;
using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;
using Tovik.Tables.Sheets;

namespace Tovik.Bake.Check;

/// <summary>Makes every object and screen of the content once, and looks for what a player's tap would stumble over.</summary>
public static class ObjectChecks
{
    public static void Run(Workshop workshop)
    {
        using var world = new World();
        var texts = File.ReadLines(Path.Combine(workshop.Content, "texts.csv")).Select(line => line.Split(',')[0]).ToHashSet();
        var findings = Find(texts.Contains).ToList();
        if (findings.Count > 0) throw new SheetException(string.Join('\n', findings));
    }

    /// <summary>One line for each mistake, with its file.</summary>
    public static IEnumerable<string> Find(Func<string, bool> hasText)
    {
        Library.Open(typeof(Game.Data.ConfigAssetsMgr).Assembly);
        foreach (var template in Library.All.OrderBy(t => t.File, StringComparer.Ordinal))
        {
            Node? model = null;
            var wrong = "";
            try
            {
                model = template.Model;
            }
            catch (Exception error)
            {
                wrong = error is ContentError ? error.Message : $"{template.File}: {error.Message}";
            }
            if (model == null)
                yield return wrong;
            // A piece of the theme is complete only where it is used.
            else if (template.Group != "theme")
                foreach (var finding in model.FindAll<Component>().SelectMany(c => Look(c, hasText)).Concat(CreatureRules.Look(model)))
                    yield return $"{template.File}: {finding}";
        }
    }

    private static IEnumerable<string> Look(Component component, Func<string, bool> hasText)
    {
        var node = component.Node;
        if (component is Button { click: not "" } button && !Handlers.TryFind(node, button.click, out _))
            yield return $"{node.Path}: nothing at or around it has \"{button.click}\"";
        if (component is Text { text: null } text && !hasText($"{text.textId}"))
            yield return $"{node.Path}: there is no text {text.textId}";
        foreach (var field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (IsFilled(field.FieldType) && field.GetValue(component) == null && IsNeeded(field))
                yield return $"{node.Path}: {component.GetType().Name}.{field.Name} is empty";
    }

    /// <summary>What only content can put into a field; numbers and records have a value from the start.</summary>
    private static bool IsFilled(Type type) =>
        type == typeof(Node) || type == typeof(Template) || type == typeof(Picture) || type.IsSubclassOf(typeof(Component));

    /// <summary>A field that may stay empty says so with a question mark.</summary>
    private static bool IsNeeded(FieldInfo field) => new NullabilityInfoContext().Create(field).ReadState == NullabilityState.NotNull;
}
