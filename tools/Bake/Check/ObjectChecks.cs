using System.Reflection;
using System.Xml;
using Tovik.Runtime;
using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Motion;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Bake.Check;

/// <summary>Makes every object and screen of the content once, and looks for what a player's tap would stumble over.</summary>
public static class ObjectChecks
{
    /// <summary>Its buttons are only looked at.</summary>
    private const string Showroom = "ThemeGallery";

    public static void Run(Workshop workshop)
    {
        using var world = new World();
        var texts = File.ReadLines(Path.Combine(workshop.Content, "texts.csv")).Select(line => line.Split(',')[0]).ToHashSet();
        var use = new PictureUse();
        var findings = Find(texts.Contains, use, Source.Of(workshop.Root)).ToList();
        // A screen that could not be made shows nothing.
        if (findings.Count == 0)
            findings.AddRange(use.Unseen(workshop));
        if (findings.Count > 0)
            throw new SheetException(string.Join('\n', findings));
    }

    /// <summary>One line for each mistake, with its file.</summary>
    public static IEnumerable<string> Find(Func<string, bool> hasText, PictureUse use, Source source)
    {
        Library.Open(typeof(Player).Assembly);
        var findings = new List<Finding>();
        var screens = new List<(Template, Enum)>();
        var (nameless, broken) = (new List<Template>(), new List<Template>());
        var signs = new Dictionary<Enum, Finding>();
        foreach (var template in Library.All.OrderBy(t => t.File, StringComparer.Ordinal))
        {
            try
            {
                var model = template.Model;
                // A piece of the theme is complete only where it is used.
                if (template.Group == "theme")
                    continue;
                if (IdOf(model) is { } id && template.Group == "screens")
                    screens.Add((template, id));
                else if (IdOf(model) != null)
                    findings.Add(new(template.File, "a screen with an id is only found below content/screens"));
                else if (template.Group == "screens")
                    nameless.Add(template);
                foreach (var component in model.FindAll<Component>())
                    use.Add(component);
                foreach (var sign in MenuRules.Signs(model))
                    // What contains a page shows its signs too; the page has the words.
                    if (signs.GetValueOrDefault(sign).Line == 0)
                        signs[sign] = Written(template.File, $"{sign}", "");
                if (template.Group == "screens" && template.Name != Showroom)
                    findings.AddRange(MenuRules.Dead(template.File));
                findings.AddRange(model.FindAll<Component>().SelectMany(c => Look(c, template.File, hasText)));
                findings.AddRange(CreatureRules.Look(model).Concat(EventRules.Look(model)).Concat(RaffleRules.Look(model)).Select(what => new Finding(template.File, what)));
                findings.AddRange(MenuRules.Look(model, template.File));
            }
            catch (Exception error)
            {
                broken.Add(template);
                findings.Add(error is ContentError known ? new(known.File, known.What, known.Line) : new(template.File, error.Message));
            }
        }
        findings.AddRange(Twins(screens));
        var ids = screens.Select(screen => screen.Item2).ToHashSet();
        findings.AddRange(ScreenRules.Missing(ids, source).Where(id => Of(id, broken) == null).Select(id => Of(id, nameless) is { } screen
            ? new Finding(screen.File, $"this screen lacks its id {id}", ((IXmlLineInfo)Library.Read(screen.File)).LineNumber)
            : source.WayTo(id, $"no screen has the id {id}")));
        var unknown = MenuRules.Unknown(signs.Keys).ToList();
        findings.AddRange(unknown);
        // What is unknown may be the way to a screen.
        List<(Enum Screen, string Lacks)> unreached = unknown.Count > 0 ? [] : [.. ScreenRules.Unreached(ids, source)];
        findings.AddRange(ScreenRules.Look(ConfigAssetsMgr.BuiltIn, ids).Concat(unreached)
            .Select(found => Written(screens.First(screen => screen.Item2.Equals(found.Screen)).Item1.File, $"{found.Screen}", found.Lacks)));
        // Its marker belongs on the button that is still to come.
        findings.AddRange(MenuRules.Unseen(ids.Except(unreached.Select(found => found.Screen)).ToHashSet(), signs));
        findings.AddRange(MenuRules.Operations(source));
        // Whatever contains a faulty piece has its fault as well; it is to be mended where it was written.
        return findings.GroupBy(f => f.What).SelectMany(same => same.Any(f => f.Line > 0) ? same.Where(f => f.Line > 0) : same).Select(f => f.ToString()).Distinct();

        static Template? Of(Enum id, List<Template> screens) => screens.Find(screen => screen.Name.StartsWith($"{id}", StringComparison.Ordinal));
    }

    /// <summary>Of two screens with one id only the first would ever open.</summary>
    private static IEnumerable<Finding> Twins(List<(Template File, Enum Id)> screens) =>
        screens.GroupBy(screen => screen.Id).SelectMany(same => same.Skip(1)
            .Select(twin => new Finding(twin.File.File, $"{same.First().File.Name} has the id {same.Key} already")));

    private static Enum? IdOf(Node model) => model.Get<AbstractUIWindow>() switch
    {
        NewUIWindow window => window.window,
        NewUIDlg { dlg: not UIDlgId.None } dlg => dlg.dlg,
        NewUITip { tip: not UITipId.None } tip => tip.tip,
        _ => (Enum?)model.Get<UIPanelType>()?.m_Type ?? model.Get<UIMenuPanel>()?.m_Type,
    };

    private static IEnumerable<Finding> Look(Component component, string file, Func<string, bool> hasText)
    {
        var node = component.Node;
        if (component is Button { click: not "" } button && !Handlers.TryFind(node, button.click, out _))
            yield return Written(file, button.click, $"nothing at or around {node.Name} has \"{button.click}\"");
        foreach (var missing in (component as Animator)?.Missing() ?? [])
            yield return Written(file, ((Animator)component).start, $"the clip \"{((Animator)component).start}\" of {node.Name} finds no \"{missing}\"");
        if (component is Text { text: null } text && !hasText($"{text.textId}"))
            yield return Written(file, $"{text.textId}", $"there is no text {text.textId}");
        foreach (var field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (IsFilled(field.FieldType) && field.GetValue(component) == null && IsNeeded(field))
                yield return Finding.By($"<{component.GetType().Name}", file, $"{node.Name}: {component.GetType().Name}.{field.Name} is empty");
    }

    /// <summary>A mistake that was found in the made object, where the file has the word.</summary>
    private static Finding Written(string file, string word, string what) => Finding.By($"\"{word}\"", file, what);

    /// <summary>What only content can put into a field; numbers and records have a value from the start.</summary>
    private static bool IsFilled(Type type) =>
        type == typeof(Node) || type == typeof(Template) || type == typeof(Picture) || type.IsSubclassOf(typeof(Component));

    /// <summary>A field that may stay empty says so with a question mark.</summary>
    private static bool IsNeeded(FieldInfo field) => new NullabilityInfoContext().Create(field).ReadState == NullabilityState.NotNull;
}
