/*
 * Reads clips from XML into one table for the whole process and finds them there by name and
 * style. Load takes the files in ordinal order and hands each element to Read, which builds the
 * clip with its tracks and calls. The first bad attribute, element or duplicate throws, and clips
 * added before it stay in the table.
 */
using System.Collections.Concurrent;
using System.Xml.Linq;
using Tovik.Runtime.Content;

namespace Tovik.Runtime.Motion;

/// <summary>All clips of the content folder: content/clips/*.xml.</summary>
public static class Animations
{
    private static readonly ConcurrentDictionary<(string Name, string Style), Animation> All = [];

    public static bool Has(string name, string style = "") => Find(name, style) != null;

    public static bool HasStyle(string style) => All.Keys.Any(key => key.Style == style);

    /// <summary>
    /// Falls back to the clip without a style: ("walk", "old") is tried first, then ("walk", "").
    /// So Has is also true when only the plain clip exists.
    /// </summary>
    internal static Animation? Find(string name, string style) =>
        All.GetValueOrDefault((name, style)) ?? All.GetValueOrDefault((name, ""));

    /// <summary>Adds the clips of a folder.</summary>
    public static void Load(string folder)
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml").Order(StringComparer.Ordinal))
            foreach (var element in Library.Read(file).Elements())
            {
                var clip = Read(file, element);
                if (!All.TryAdd((clip.name, clip.style), clip))
                    throw Builder.Error(file, element, $"there are two clips \"{clip.name}\" of style \"{clip.style}\"");
            }
    }

    /// <summary>The attributes of a clip are its own, or else say what happens to the animated object.</summary>
    private static Animation Read(string file, XElement element)
    {
        var clip = new Animation();
        var own = new Track();
        // What Animation has no field for goes to the clip's own track. "name" is such a field, so
        // it names the clip and not the track.
        foreach (var attribute in element.Attributes())
            Set(file, attribute, typeof(Animation).GetField(attribute.Name.LocalName) != null ? clip : own);
        // Animator divides by this length to get a share of the clip.
        if (clip.time <= 0)
            throw Builder.Error(file, element, "a clip must last some time");
        clip.Tracks = [own, .. element.Elements("Part").Select(part => Fill(file, part, new Track()))];
        // Animator makes calls in list order, so they must stand by time; equal times keep the
        // file's order.
        clip.Calls = [.. element.Elements("Call").Select(call => Fill(file, call, new AnimationCall())).OrderBy(call => call.at)];
        if (element.Elements().FirstOrDefault(e => e.Name.LocalName is not ("Part" or "Call")) is { } other)
            throw Builder.Error(file, other, $"a clip has no \"{other.Name.LocalName}\"");
        foreach (var track in clip.Tracks)
            track.Close();
        return clip;
    }

    private static T Fill<T>(string file, XElement element, T record) where T : class
    {
        foreach (var attribute in element.Attributes())
            Set(file, attribute, record);
        return record;
    }

    private static void Set(string file, XAttribute attribute, object record)
    {
        // Only public fields are found, so an attribute can't set the properties Tracks and Calls.
        if (record.GetType().GetField(attribute.Name.LocalName) is not { } field)
            throw Builder.Error(file, attribute, $"a clip has no \"{attribute.Name.LocalName}\"");
        if (!Values.TryRead(field.FieldType, attribute.Value, out var value, out var why))
            throw Builder.Error(file, attribute, $"{attribute.Name.LocalName}=\"{attribute.Value}\": {why}");
        field.SetValue(record, value);
    }
}
