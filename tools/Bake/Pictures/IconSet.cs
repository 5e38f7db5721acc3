using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Tovik.Bake.Pictures;

/// <summary>
/// The drawings of the icon package, by name. The package is one text of 100 MB, so it is searched for the
/// bodies that are asked for and never parsed as a whole.
/// </summary>
internal sealed partial class IconSet
{
    /// <summary>Icons are drawn on a square of this size.</summary>
    public const float Size = 32;

    private readonly Lazy<Dictionary<string, Range>> places;
    private readonly Lazy<byte[]> text;
    private readonly ConcurrentDictionary<string, Lazy<SKPicture?>> icons = new();

    public IconSet(string modules)
    {
        var folder = Path.Combine(modules, "@iconify-json", "fluent-emoji");
        var about = Path.Combine(folder, "package.json");
        Version = File.Exists(about) ? File.ReadAllText(about) : "";
        text = new(() => File.ReadAllBytes(Path.Combine(folder, "icons.json")));
        places = new(() => FindNames(text.Value));
    }

    /// <summary>The package's version: drawings may differ in another one.</summary>
    public string Version { get; }

    /// <summary>The icon's drawing, or null when the package has none of that name.</summary>
    public SKPicture? Find(string name) => icons.GetOrAdd(name, key => new(() => Load(key))).Value;

    private SKPicture? Load(string name)
    {
        if (!places.Value.TryGetValue(name, out var place))
            return null;
        var body = JsonDocument.Parse(text.Value.AsMemory(place)).RootElement.GetProperty("body").GetString();
        using var svg = new SKSvg();
        using var picture = svg.FromSvg(
            $"<svg xmlns=\"http://www.w3.org/2000/svg\" xmlns:xlink=\"http://www.w3.org/1999/xlink\" viewBox=\"0 0 32 32\" width=\"32\" height=\"32\">{MendShades(body!)}</svg>");
        // A copy that does not end with the reader.
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(Size, Size)).DrawPicture(picture);
        return recorder.EndRecording();
    }

    /// <summary>
    /// The drawings shade their insides with colour matrices. The reader hands the last column on in steps of
    /// 255 where Skia expects 1, which turns every shade white, and the steep alpha (127) leaves jagged edges.
    /// </summary>
    private static string MendShades(string body) => ColourMatrix().Replace(body, match =>
    {
        var cells = match.Groups[2].Value.Split(' ').Select(cell => float.Parse(cell, CultureInfo.InvariantCulture)).ToArray();
        for (var i = 4; i < cells.Length; i += 5)
            cells[i] /= 255;
        cells[18] = Math.Min(cells[18], 1);
        return match.Groups[1].Value + string.Join(' ', cells.Select(cell => cell.ToString(CultureInfo.InvariantCulture)));
    });

    [GeneratedRegex("(<feColorMatrix[^>]*values=\")([^\"]*)")]
    private static partial Regex ColourMatrix();

    /// <summary>Every icon starts on a line of its own: two tabs, its name in quotes, an opening brace.</summary>
    private static Dictionary<string, Range> FindNames(ReadOnlySpan<byte> text)
    {
        var places = new Dictionary<string, Range>();
        var start = "\n\t\t\""u8;
        for (var at = text.IndexOf(start); at >= 0;)
        {
            var nameAt = at + start.Length;
            var nameEnd = nameAt + text[nameAt..].IndexOf((byte)'"');
            var next = text[nameEnd..].IndexOf(start);
            var bodyEnd = nameEnd + text[nameEnd..].IndexOf("\n\t\t}"u8) + 4;
            if (bodyEnd > nameEnd + 4 && text[nameEnd..].StartsWith("\": {"u8))
                places.TryAdd(Encoding.UTF8.GetString(text[nameAt..nameEnd]), (nameEnd + 3)..bodyEnd);
            at = next < 0 ? -1 : nameEnd + next;
        }
        return places;
    }
}
