using Tovik.Bake;
using Tovik.Bake.Check;
using Tovik.Bake.Fonts;
using Tovik.Bake.Pictures;
using Tovik.Bake.Sounds;
using Tovik.Protocol;
using Tovik.Runtime.Content;

// dotnet run --project tools/Bake                       turns content/ into what the game loads
// dotnet run --project tools/Bake -- check              only looks for mistakes in content/
// dotnet run --project tools/Bake -- make               only bakes
// dotnet run --project tools/Bake -- publish VERSION    bakes, checks, and makes a server's bundles in artifacts/published
Action<Workshop>[] bakers = [PictureBaker.Run, FontBaker.Run, SoundBaker.Run, Licences.Run];
Action<Workshop>[] checks = [LetterCheck.Run, TableChecks.Run, ObjectChecks.Run, ShaderCheck.Run, ServerFileCheck.Run];

var version = 0;
if (args is ["publish", .. var rest])
{
    if (!int.TryParse(rest.FirstOrDefault(), out version) || version <= Release.TablesVersion)
    {
        Console.Error.WriteLine($"publish needs a version above {Release.TablesVersion}, that of the built-in tables.");
        return 1;
    }
    args = rest[1..];
}
var root = args.FirstOrDefault(arg => arg is not ("check" or "make")) ?? FindRoot();
try
{
    using var workshop = new Workshop(root, Console.Out);
    foreach (var bake in args.Contains("check") ? [] : bakers)
        bake(workshop);
    // Side by side, since every edit waits for them. Only the first that fails speaks: the later ones may stumble over the same.
    foreach (var check in Array.ConvertAll(args.Contains("make") ? [] : checks, check => Task.Run(() => check(workshop))))
        check.GetAwaiter().GetResult();
    if (version > 0)
    {
        var folder = Path.Combine(workshop.Root, "artifacts", "published");
        Publisher.Publish(workshop.Content, workshop.Output, version, folder);
        Console.WriteLine($"Version {version} lies in {folder}. Copy it to server/published in the player's folder and start the server again.");
    }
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
