using System.Globalization;

namespace Tovik.Runtime.Sounds;

/// <summary>All sounds of the baked content, by name.</summary>
public static class Clips
{
    private static Dictionary<string, Clip> clips = [];

    /// <summary>Reads the list that the baker wrote; without one there is nothing to hear.</summary>
    public static void Load(string folder)
    {
        var list = Path.Combine(folder, "sounds.tsv");
        var read = new Dictionary<string, Clip>();
        foreach (var line in File.Exists(list) ? File.ReadLines(list).Skip(1) : [])
        {
            var cells = line.Split('\t');
            if (!read.TryGetValue(cells[0], out var clip))
                read[cells[0]] = clip = new Clip(cells[0], Number(cells[4]), cells[3] == "1", cells[5] == "next");
            clip.Takes.Add(new(Path.Combine(folder, cells[1]), Number(cells[2])));
        }
        clips = read;
    }

    /// <summary>The sound of that name, or null.</summary>
    public static Clip? Find(string name) => clips.GetValueOrDefault(name);

    private static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
}
