/*
 * Starts the built program as a real process and judges it by its exit code, its output and the
 * files it leaves. Start points TOVIK_HOME at a temporary folder, and Run waits for the end and
 * collects both streams. A test that needs an unusual start alters it through the change callback.
 * Dispose deletes the folder with all that was written there.
 */
using System.Diagnostics;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Window;

[Collection("Window")]
[Trait("Category", "Window")]
public sealed class ProgramTests : IDisposable
{
    /// <summary>Milliseconds. On two busy cores the first start alone takes a quarter of a minute.</summary>
    private const int Patience = 120_000;

    /// <summary>
    /// xUnit makes a new instance for each test case, so each begins with an empty folder.
    /// </summary>
    private readonly string home = Directory.CreateTempSubdirectory("tovik").FullName;

    [Fact]
    public void Help_lists_the_options()
    {
        var (code, said, _) = Run("--help");
        Assert.Equal(0, code);
        Assert.Contains("--size", said);
    }

    [Theory]
    [InlineData("--sighs", "--sighs")]
    [InlineData("--size big", "big")]
    [InlineData("--picture \"\"", "can't be read")]
    [InlineData("--after NaN", "NaN")]
    [InlineData("--open Nowhere", "Nowhere")]
    public void What_can_t_be_understood_is_named(string words, string name)
    {
        var (code, _, complaint) = Run(words);
        Assert.Equal(1, code);
        Assert.Contains(name, complaint);
        // Lines of a .NET stack trace begin this way, so the complaint has to be a plain message
        // and not a dumped exception.
        Assert.DoesNotContain("   at ", complaint);
    }

    [Fact]
    public void Without_a_display_it_says_so()
    {
        // Environment begins as a copy of this process's variables, so DISPLAY has to be taken out
        // for the child to be without one.
        var (code, _, complaint) = Run("--open ThemeGallery", start => start.Environment.Remove("DISPLAY"));
        Assert.Equal(1, code);
        Assert.Contains("display", complaint);
    }

    [Fact]
    public void The_system_can_end_it()
    {
        using var program = Start("--open ThemeGallery --silent");
        // The signal may only be sent once the game is up, so --sync makes xdotool wait for a
        // visible window with exactly this title.
        using (var search = Process.Start("xdotool", "search --sync --onlyvisible --name ^Tovik$"))
            Assert.True(search.WaitForExit(Patience), "no window appears");
        using (var kill = Process.Start("kill", $"-TERM {program.Id}"))
            kill.WaitForExit();
        Assert.True(program.WaitForExit(Patience), "it doesn't end");
        // A process that SIGTERM simply kills reports 143, which is 128 + 15. The 0 shows that the
        // program ended in its own way.
        Assert.Equal((0, ""), (program.ExitCode, program.StandardError.ReadToEnd()));
    }

    [Fact]
    public void A_second_start_on_the_same_folder_says_so_and_ends()
    {
        // The test itself holds the lock, in the part of the first start.
        using (Tovik.Runtime.Device.FolderLock.Take(home))
        {
            var (code, _, complaint) = Run("--silent");
            Assert.Equal((1, "Tovik is already open."), (code, complaint.Trim()));
            // Nothing but the lock lies in the folder, so the second start wrote nothing before it
            // gave up.
            Assert.Equal(["lock"], Directory.GetFileSystemEntries(home).Select(Path.GetFileName));
        }
        using var again = Tovik.Runtime.Device.FolderLock.Take(home);
        Assert.NotNull(again);
    }

    [Fact]
    public void A_stage_is_begun_also_without_stamina_and_the_next_plain_start_begins_nothing()
    {
        var look = $"--developer --after 2 --size 90x160 --picture {Path.Combine(home, "look.png")}";
        Assert.Contains("Stage 2 (Normal) begins", Run($"--stage 2 {look}").Said);
        var account = File.ReadAllText(Path.Combine(home, "account.secret")).Trim();
        // Pays exactly what is held, which leaves 0 stamina for stage 7. The server is disposed
        // right after the edit, before the next run uses the same folder.
        using (var server = TestServer.Open(home: home))
            server.Edit(account, turn => turn.Ledger.Pay(Stamina.Id, turn.Ledger.Held(Stamina.Id)));

        Assert.Contains("Stage 7 (Normal) begins", Run($"--stage 7 {look}").Said);
        Assert.DoesNotContain("begins", Run(look).Said);
        using var after = TestServer.Open(home: home);
        // The balance was 0 after the edit, so what is held now came in later.
        Assert.InRange(after.Look(account, turn => turn.Ledger.Held(Stamina.Id)), 25, 29);
    }

    /// <summary>The system's own folder refuses its own administrator too. Whoever starts the game by its icon sees only the window.</summary>
    [Fact]
    public void Without_a_folder_to_write_into_the_window_opens_all_the_same()
    {
        var look = Path.Combine(home, "look.png");
        // The callback replaces the folder that Start has set, while the picture still goes to the
        // writable one.
        var (code, _, complaint) = Run($"--picture {look} --size 90x160", start => start.Environment["TOVIK_HOME"] = "/sys/Tovik");
        Assert.Equal((0, true), (code, File.Exists(look)));
        Assert.Contains("/sys/Tovik", complaint);
    }

    /// <summary>A damaged save is told in the log, which leads to a full disk here.</summary>
    [Fact]
    public void A_log_that_can_t_be_written_stops_nothing()
    {
        File.WriteAllText(Path.Combine(home, "AppData.txt"), "damaged");
        var look = Path.Combine(home, "look.png");
        // Run redirects the error stream to a pipe, so a shell has to send it to /dev/full, where
        // each write fails. Thanks to exec the program takes the shell's place, and the exit code
        // is its own.
        var (code, _, _) = Run("", start => (start.FileName, start.Arguments) = ("sh", $"-c \"exec '{Project.Program}' --picture '{look}' --size 90x160 2>/dev/full\""));
        Assert.Equal((0, true), (code, File.Exists(look)));
    }

    public void Dispose() => Directory.Delete(home, true);

    private (int Code, string Said, string Complaint) Run(string words, Action<ProcessStartInfo>? change = null)
    {
        using var program = Start(words, change);
        // Both streams are read while the program runs. If one filled its pipe unread, the program
        // would block and WaitForExit would run out of time.
        var said = program.StandardOutput.ReadToEndAsync();
        var complaint = program.StandardError.ReadToEndAsync();
        Assert.True(program.WaitForExit(Patience), "the program doesn't end");
        return (program.ExitCode, said.Result, complaint.Result);
    }

    private Process Start(string words, Action<ProcessStartInfo>? change = null)
    {
        var start = new ProcessStartInfo(Project.Program, words)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["TOVIK_HOME"] = home;
        // Runs last, so that a test can override everything set above, even the file to start.
        change?.Invoke(start);
        return Process.Start(start)!;
    }
}
