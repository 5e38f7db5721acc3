/*
 * Checks that the player's data survives restarts, damage, failed writes and a change of role.
 * Every test works in a temporary folder of its own with a real FileStorage and a World on top of
 * it. Restart closes both and opens them again on the same folder, so whatever is read afterwards
 * has come from the disk. AppData holds the game's record, while Stored and the storage itself are
 * used for single values.
 */
using System.Text.Json;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Core;

public sealed class SaveTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("save").FullName;
    private FileStorage storage;
    private World world;

    public SaveTests()
    {
        // As the program does before it looks there.
        FolderLock.Take(folder)!.Dispose();
        Restart();
    }

    public void Dispose()
    {
        // The world closes before the storage it uses, and the storage before its folder is
        // deleted.
        world.Dispose();
        storage.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_first_start_stores_all_fields_in_order_with_their_defaults()
    {
        AppData.OnQuitSave();
        using var text = JsonDocument.Parse(storage.Text("AppData")!);
        var names = text.RootElement.EnumerateObject().Select(p => p.Name).ToArray();
        // The count and the outer names pin the stored layout, so adding or removing a field in
        // AppData means changing this test too.
        Assert.Equal(106, names.Length);
        Assert.Equal(("isFirstEnter", "runNews"), (names[0], names[^1]));
        Assert.Equal(30, text.RootElement.GetProperty("powNum").GetInt32());
        Assert.Equal("#", text.RootElement.GetProperty("roleID").GetString());
        Assert.Equal(0.9f, text.RootElement.GetProperty("difficult_N").GetSingle());
        Assert.Equal(-1, text.RootElement.GetProperty("activityCD").GetInt32());
        Assert.Equal(6, text.RootElement.GetProperty("drawingList").GetArrayLength());
    }

    [Fact]
    public void Missing_keys_keep_their_defaults_and_lists_are_replaced()
    {
        // Four cases in one record: a list that differs from its default, a key nobody knows, a
        // null where a text belongs, and a text that holds JSON with characters that are easily
        // changed by escaping.
        storage.Set("AppData", """{"guideList":[1,2],"unknown":5,"m_UserName":null,"gameInsideData":"{\"a\":\"ü+<\"}"}""");
        Restart();
        Assert.Equal([0, 0, 0, 0, 0, 0], AppData.Instance.f_timeList);
        AppData.Instance.f_timeList[2] = 7;
        AppData.OnQuitSave();
        Restart();
        // Still six entries after a second load. A reader that added to the default list instead
        // of replacing it would give twelve.
        Assert.Equal([0, 0, 7, 0, 0, 0], AppData.Instance.f_timeList);
        Assert.Equal([1, 2], AppData.Instance.guideList);
        Assert.Equal("", AppData.Instance.m_UserName);
        Assert.Equal("{\"a\":\"ü+<\"}", AppData.Instance.gameInsideData);
    }

    [Theory]
    [InlineData("{\"x")]
    [InlineData("")]
    public void A_damaged_save_is_set_aside_and_the_last_good_one_used(string damaged)
    {
        AppData.Instance.curChapterId = 4;
        AppData.OnQuitSave();
        // This overwrites the good record, so the 4 can only come back if the storage kept the
        // earlier text.
        storage.Set("AppData", damaged);
        Restart();
        Assert.Equal(4, AppData.Instance.curChapterId);
        Assert.Equal(damaged, storage.Text("AppData_damaged"));
    }

    [Fact]
    public void A_change_reaches_the_disk_within_a_second_and_a_saved_run_at_once()
    {
        AppData.Instance.payNumber = 3;
        AppData.SaveData();
        // Ten ticks of 0.1 make up the second within which an ordinary change must be handed to
        // the storage. Flush then brings it to the disk.
        for (var i = 0; i < 10; i++)
            world.Tick(0.1f);
        storage.Flush();
        Assert.Contains("\"payNumber\":3", File.ReadAllText(Path.Combine(folder, "AppData.txt")));

        AppData.Instance.gameInsideData = "run";
        AppData.SaveData();
        // No tick comes before this, so a changed gameInsideData must be handed over within
        // SaveData itself.
        storage.Flush();
        Assert.Contains("\"gameInsideData\":\"run\"", File.ReadAllText(Path.Combine(folder, "AppData.txt")));
    }

    [Fact]
    public void The_last_change_survives_the_end_of_the_program()
    {
        AppData.Instance.curChapterId = 7;
        AppData.SaveData();
        // No tick passes after SaveData either, so quitting has to write what is still waiting.
        world.Quit();
        Restart();
        Assert.Equal(7, AppData.Instance.curChapterId);
    }

    [Fact]
    public void Each_role_has_its_own_record()
    {
        AppData.ChangeRole("A");
        AppData.Instance.piggBankDiamondNum = 50;
        AppData.Instance.gameInsideData = "run";
        AppData.Instance.languageId = 5;
        AppData.ChangeRole("B");
        // A new role starts with an empty record, but the language belongs to the device and is
        // carried over.
        Assert.Equal((0, "", 5), (AppData.Instance.piggBankDiamondNum, AppData.Instance.gameInsideData, AppData.Instance.languageId));
        Restart();
        Assert.Equal("B", AppData.Instance.roleID);
        AppData.ChangeRole("A");
        Restart();
        // The role chosen last is the one loaded after a restart, with the values it had before B
        // took over.
        Assert.Equal((50, "run", "A"), (AppData.Instance.piggBankDiamondNum, AppData.Instance.gameInsideData, AppData.Instance.roleID));
    }

    [Fact]
    public void A_write_that_failed_stays_due()
    {
        // The storage writes to a file with this name first, so a folder in its place makes the
        // write fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, "Note.txt.new"));
        storage.Set("Note", "kept");
        storage.Flush();
        Assert.True(storage.Failing);
        obstacle.Delete();
        // Closing the old storage has to try the write again, now that the way is free.
        Restart();
        Assert.Equal("kept", storage.Text("Note"));
    }

    [Theory]
    [InlineData(true, 7)]
    [InlineData(false, -1)]
    public void A_damaged_number_is_set_aside_for_the_last_good_one_or_the_default(bool hasEarlier, int expected)
    {
        if (hasEarlier)
            storage.Set("Count", 7);
        storage.Set("Count", "8x");
        Restart();
        // The text can't be read as a number, so the 7 stored before it counts, or the given
        // default of -1 if there was none.
        Assert.Equal(expected, Stored.Number("Count", -1));
        Assert.Equal("8x", storage.Text("Count_damaged"));
    }

    /// <summary>
    /// The attribute tells the compiler that both fields are set here, which the constructor relies
    /// on. On that first call they are still null, hence the conditional disposal.
    /// </summary>
    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(storage), nameof(world))]
    private void Restart()
    {
        world?.Dispose();
        storage?.Dispose();
        storage = new FileStorage(folder);
        world = new World(1, storage);
    }
}
