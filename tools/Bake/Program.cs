using Tovik.Bake;
using Tovik.Bake.Check;
using Tovik.Bake.Fonts;
using Tovik.Bake.Pictures;
using Tovik.Bake.Sounds;
using Tovik.Runtime.Content;

// dotnet run --project tools/Bake             turns content/ into what the game loads
// dotnet run --project tools/Bake -- check    only looks for mistakes in content/
Action<Workshop>[] bakers = [PictureBaker.Run, FontBaker.Run, SoundBaker.Run];
Action<Workshop>[] checks = [LetterCheck.Run, TableChecks.Run, ObjectChecks.Run, ShaderCheck.Run];

var root = args.FirstOrDefault(arg => arg != "check") ?? FindRoot();
try
{
    using var workshop = new Workshop(root, Console.Out);
    foreach (var step in args.Contains("check") ? checks : [.. bakers, .. checks])
        step(workshop);
    return 0;
}
catch (Exception error)
{
    foreach (var one in error is AggregateException many ? many.InnerExceptions : [error])
        Report(one is ContentError or SheetException ? one.Message : $"{one.GetType().Name}: {one}");
    return 1;
}

// "file(line): what" becomes "file(line): error: what", which builds and editors know as a mistake and its place.
static void Report(string findings)
{
    foreach (var line in findings.Split('\n'))
        Console.Error.WriteLine(line.Contains(": ") ? line.Insert(line.IndexOf(": ", StringComparison.Ordinal), ": error") : line);
}

static string FindRoot()
{
    for (var folder = new DirectoryInfo(Environment.CurrentDirectory); folder != null; folder = folder.Parent)
        if (File.Exists(Path.Combine(folder.FullName, "Tovik.slnx")))
            return folder.FullName;
    throw new InvalidOperationException("Start the baker inside the project's folder, or name that folder.");
}
