using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;
using Tovik.Bake.Pictures;
using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;

namespace Tovik.Bake.Check;

/// <summary>Names the pictures that nothing shows: they would take room on a page and in memory for good.</summary>
public sealed partial class PictureUse
{
    private readonly HashSet<string> shown = [];

    /// <summary>Takes down the pictures in the fields of a component, or of a record in them.</summary>
    public void Add(object? value)
    {
        switch (value)
        {
            case Picture picture:
                shown.Add(picture.Name);
                break;
            case string text:
                shown.Add(text);
                break;
            case IEnumerable many:
                foreach (var one in many)
                    Add(one);
                break;
            case Node or Template or null:
                break;
            default:
                if (value.GetType() is { IsValueType: false, Namespace: { } room } type && room.StartsWith("Tovik.", StringComparison.Ordinal))
                    foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
                        if (!field.FieldType.IsSubclassOf(typeof(Component)) && !field.IsInitOnly)
                            Add(field.GetValue(value));
                break;
        }
    }

    /// <summary>One line for each picture that no object, table or line of code names, and no other picture copies.</summary>
    public IEnumerable<string> Unseen(Workshop workshop)
    {
        var book = new RecipeBook(workshop);
        var cells = Directory.GetFiles(Path.Combine(workshop.Content, "tables"), "*.csv").SelectMany(File.ReadLines)
            .SelectMany(line => line.Split(',', '/', '"')).ToHashSet();
        var code = Directory.GetFiles(Path.Combine(workshop.Root, "src"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Names().Matches(File.ReadAllText(file))).Select(found => found.Groups[1].Value).ToHashSet();
        var beginnings = code.Where(name => name.EndsWith('{')).Select(name => name[..^1]).Where(name => !name.EndsWith('/')).ToList();

        var due = new Stack<Recipe>(book.All.Where(recipe => shown.Contains(recipe.Name) || code.Contains(recipe.Name)
            || cells.Contains(recipe.Name[(recipe.Name.IndexOf('/') + 1)..]) || beginnings.Exists(recipe.Name.StartsWith)));
        var used = due.ToHashSet();
        while (due.TryPop(out var recipe))
            foreach (var copy in recipe.Element.Descendants("Copy"))
                if (book.Find($"{copy.Attribute("of")?.Value}") is { } original && used.Add(original))
                    due.Push(original);
        return book.All.Except(used).Select(recipe => ContentError.At(recipe.File, recipe.Element, $"nothing shows {recipe.Name}").Message);
    }

    /// <summary>A picture's name in the code, up to where it is put together.</summary>
    [GeneratedRegex("""
        "(\w+/\w*\{?)
        """)]
    private static partial Regex Names();
}
