/*
 * Turns each recipe file into rows, one for each sound file to be made, with the job that makes
 * it. Run gathers the rows of all recipe files first, sharing one set of names among them, then
 * hands the jobs to the workshop, which runs those that are out of date. The index comes last, as
 * it takes the durations from the finished files.
 */
using System.Globalization;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Sounds;

/// <summary>Plays the recipes in content/sounds into sound files, and lists them in sounds.tsv.</summary>
public static class SoundBaker
{
    private const string Folder = "sounds", Index = "sounds.tsv";

    public static void Run(Workshop workshop)
    {
        var rows = new List<Row>();
        var names = new HashSet<string>();
        foreach (var path in Directory.GetFiles(Path.Combine(workshop.Content, Folder), "*.xml").Order(StringComparer.Ordinal))
            rows.AddRange(Read(path, Path.GetRelativePath(workshop.Root, path), names));
        // The long ones first, or the last worker would be alone with the music.
        workshop.Make("Sounds", [.. rows.OrderByDescending(row => row.Seconds).Select(row => row.Job)]);
        // Make throws if a job failed, so the index is written only when all jobs are done.
        WriteIndex(workshop.Output, rows);
    }

    private static List<Row> Read(string path, string file, HashSet<string> names)
    {
        var head = new Recipe(Library.Read(path, file), file);
        var volume = head.Number("volume", 1);
        head.Close();
        var (rows, effects, texts) = (new List<Row>(), new List<Effect>(), new Dictionary<string, string>());
        foreach (var recipe in head.Children())
        {
            if (recipe.Kind == "Tune")
            {
                var tune = new Tune(recipe, volume);
                Name(tune.Name, recipe);
                rows.Add(new Row(tune.Name, tune.Loop, tune.Volume, "any", tune.Seconds,
                    new Job(Place(tune.Name, MusicFile.Kind), recipe.ToString(), to => MusicFile.Write(to, tune.Play(), tune.Rate))));
                continue;
            }
            if (recipe.Kind != "Sound")
                throw recipe.Fault($"no '{recipe.Kind}' among the sounds");
            // The lookup knows the sounds above this one in the same file; this one is added
            // after.
            var effect = new Effect(recipe, volume, name => effects.Find(known => known.Name == name));
            effects.Add(effect);
            Name(effect.Name, recipe);
            // The text decides whether the file is made anew, so it starts with the text of the
            // sound named by "like", which holds that of its own model in turn. With B like A and
            // C like B, C gets A, B and C, and a change to A remakes all three.
            var text = texts[effect.Name] = texts.GetValueOrDefault(recipe.Text("like")) + recipe;
            for (var i = 0; i < effect.Count; i++)
            {
                // The job runs after the loop has ended, when i equals Count; each job needs its
                // own copy.
                var variation = i;
                rows.Add(new Row(effect.Name, effect.Loop, effect.Volume, effect.Climbs ? "next" : "any", 0,
                    new Job(Place(effect.Count == 1 ? effect.Name : $"{effect.Name}-{i + 1}", ".wav"), text,
                        to => WaveFile.Write(to, [effect.Play(variation)], Effect.Rate))));
            }
        }
        return rows;

        void Name(string name, Recipe recipe)
        {
            if (!names.Add(name))
                throw recipe.Fault("another sound has this name");
        }
    }

    private static string Place(string name, string kind) => $"{Folder}/{name}{kind}";

    /// <summary>A sound with variations has a row for each; "pick" tells whether they are drawn at random or played in turn.</summary>
    private static void WriteIndex(string output, List<Row> rows)
    {
        // The sort is stable, so variations keep the order in which they were added: 2 stays
        // before 10.
        var lines = rows.OrderBy(row => row.Name, StringComparer.Ordinal).Select(row => string.Create(CultureInfo.InvariantCulture,
            $"{row.Name}\t{row.Job.File}\t{Seconds(Path.Combine(output, row.Job.File)):0.###}\t{(row.Loop ? 1 : 0)}\t{row.Volume}\t{row.Pick}"));
        var text = string.Join('\n', lines.Prepend("name\tfile\tseconds\tloop\tvolume\tpick")) + "\n";
        var path = Path.Combine(output, Index);
        // An unchanged index keeps its time stamp.
        if (!File.Exists(path) || File.ReadAllText(path) != text)
            File.WriteAllText(path, text);
    }

    private static double Seconds(string path) => path.EndsWith(MusicFile.Kind, StringComparison.Ordinal) ? MusicFile.Seconds(path) : WaveFile.Seconds(path);

    /// <param name="Seconds">About how much work it is.</param>
    private sealed record Row(string Name, bool Loop, float Volume, string Pick, double Seconds, Job Job);
}
