/*
 * Reads the options and takes one of several ways: help, the list of samples and serving alone
 * return early, while the rest builds a world and a window. The library is opened before samples
 * are listed or a stage is set up, as both draw on it. What is held by using goes in reverse
 * order: window, server, world, storage, and the folder's lock last, so the folder stays locked
 * until the storage is closed. The listed kinds of exception end as one line and exit code 1;
 * others pass through.
 */
using System.Diagnostics;
using Tovik;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Window;

try
{
    var options = Options.Read(args);
    if (options.Asked)
    {
        Console.WriteLine(Options.Help);
        return 0;
    }
    Library.Open(typeof(Player).Assembly);
    if (options.Lists)
    {
        Console.WriteLine(string.Join('\n', Tour.Samples().Select(sample => sample.Name)));
        return 0;
    }
    if (options.Serves)
    {
        Alone.Serve(options.Developer);
        return 0;
    }
    // What is only looked at leaves the player's data alone.
    using var held = options.Open == null ? FolderLock.Take(Home.Folder) ?? throw new IOException("Tovik is already open.") : null;
    using var storage = options.Open == null ? new FileStorage(Home.Folder) : null;
    using var world = new World((ulong)DateTime.UtcNow.Ticks, storage);
    world.Log.Line += (failed, line) =>
    {
        // Failures are written for everyone, other lines only for a developer.
        if (failed || options.Developer)
            Terminal.Write(failed, line);
    };
    world.Browser.Opened += address => Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();
    storage?.Failed += error => world.Log.Failure("storage", error);
    // Disposed after the game has written its save.
    using var server = options is { Open: null, Join: null } ? new OwnServer(options) : null;
    world.Photos.Folder = Home.Folder;
    if (options.Open == null)
        Stage.Prepare("Game");
    using var window = new GameWindow(world, "Tovik", options.Width, options.Height, options.Picture != null, options.Silent || options.Picture != null);
    (Launch.Instance.Locale, Launch.Instance.Stage, Launch.Instance.Developer) = (Home.Locale, options.Stage, options.Developer);
    if (server != null)
        Launch.Instance.Server = server.Settings;
    else if (options is { Open: null, Join: { } settings })
        Launch.Instance.Server = () => Task.Run(() => ServerSettings.Load(settings));
    if (options.Open is { } name)
        Stage.Open(world, name, options.Stage);
    else
        world.Load("Loading");
    if (Pictures.Find("figures/Skin_40101") is { } hero)
        window.Wear(hero);
    if (options.Picture is { } file)
    {
        if (options.Open == null)
            Stage.WaitForLogin(world, window);
        // Time goes in fixed steps and not by the clock, so two seconds are about 120 ticks on a
        // slow machine too. They count from the end of the loading screen, if there was one.
        for (var time = 0d; time < options.After && !window.Ending; time += 1 / 60d)
            world.Tick(1 / 60f);
        if (window.Ending)
            return 0;
        // The width alone decides: without it the picture is 540 by 960, whatever height was
        // given.
        window.Capture(file, options.Width > 0 ? options.Width : 540, options.Width > 0 ? options.Height : 960);
        world.Quit();
        return 0;
    }
    window.Run();
    return 0;
}
catch (Exception error) when (error is FormatException or ContentError or IOException or UnauthorizedAccessException or InvalidDataException or InvalidOperationException or KeyNotFoundException)
{
    Terminal.Write(true, error.Message);
    return 1;
}
