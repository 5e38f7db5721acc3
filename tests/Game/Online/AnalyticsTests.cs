/*
 * Checks the analytics events as they are written, one JSON object per line, to a file in the
 * storage folder. Each test runs in a BattleWorld whose storage is a temporary folder of its own,
 * and Events reads the file back as names with properties. Nothing reaches the file until
 * CommonParam.isOpenTAStatistics is set, so the tests that expect events set it first.
 */
using System.Text.Json.Nodes;
using Tovik.Runtime.Device;
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Online;

public sealed class AnalyticsTests : IDisposable
{
    private readonly InFolder storage = new();
    private readonly BattleWorld game;

    /// <summary>
    /// The storage exists before this body runs, because field initialisers come first, and the
    /// game must be given it at the start.
    /// </summary>
    public AnalyticsTests() => game = new(storage: storage);

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    private string Report => Path.Combine(storage.Folder, "analytics.jsonl");

    /// <summary>
    /// The game goes first, so that nothing can write to the folder while it is deleted.
    /// </summary>
    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(storage.Folder, true);
    }

    [Fact]
    public void Switched_off_nothing_is_written_and_an_event_makes_no_garbage()
    {
        // Built outside the measured action, so that its own memory is not counted as garbage of
        // the event.
        List<ObjectArray.Prop<string, string>> gains = [new("a", "b")];
        var platform = new ScriptedPlatform();

        Assert.Equal(0, Garbage.Of(() =>
        {
            Analytics.SetSuperProperties();
            Analytics.DoStatistics_CurrencyChange(Enums.CurrencyType.Gold, 5, 105, "Run");
            Analytics.DoStatistics_BoxBuy("gold", "1", 1, "key", gains);
            Analytics.DoStatistics_ADFinish("Revive", "None", default);
            Analytics.UserSet(TAStatisticsControl.UserSetType.UserAdd, "n", 1);
        }));
        // The purchase trigger does not depend on the switch: it goes to the platform, which
        // records it, while the file stays absent.
        FireBaseTrigger.Instance.Trigger_Pay("4.99");

        Assert.False(File.Exists(Report));
        Assert.Equal(["""trigger(firebase_in_app_purchase | {"amount":"4.99"})"""], platform.Calls);
    }

    [Fact]
    public void An_event_is_one_line_with_the_super_properties_before_its_own()
    {
        CommonParam.isOpenTAStatistics = true;
        CurrencyMgr.Instance.SetCurrencyByType(Enums.CurrencyType.Gold, 0);
        CurrencyMgr.Instance.AddCurrency(Enums.CurrencyType.Gold, 70, "Test");
        // Has no counterpart in the expected names: a change of this currency writes no event.
        Analytics.DoStatistics_CurrencyChange(Enums.CurrencyType.WhiteKey, 1, 1, "Test");
        Analytics.DoStatistics_SkillSelect_Result(3, "f", "9", [new(2, 31, "1001")], "Normal");
        Analytics.DoStatistics_OrderStart("o", "None", 4.99f, 102, true, "Money");
        Analytics.DoStatistics_PetCompose([]);

        var events = Events();
        Assert.Equal(["gold_change", "level_lvup", "order_init", "pet_compose"], events.Select(e => e.Name));
        Assert.Equal(70, (int)events[0].Properties["gold"]!);
        // The first 37 properties are the super properties and are skipped, leaving the event's
        // own. Adding or removing a super property therefore changes this number.
        Assert.Equal(
        [
            """{"change_val":70,"new_val":70,"scene_id":"Test"}""",
            """{"chapter_id":3,"fight_type":"Normal","fight_id":"f","total_lv":"9","skillchoice_list":[{"lv":2,"time":31,"id":"1001"}]}""",
            """{"order_id":"o","currency_type":"None","pay_amount":4.99,"payment_id":102,"is_first_pay":true,"pay_method":"Money"}""",
            """{"pet_list":[]}""",
        ], events.Select(e => Wire.Write(e.Properties.Skip(37).ToDictionary())));
    }

    [Fact]
    public void Only_the_first_try_at_the_first_stage_is_watched_every_ten_seconds()
    {
        CommonParam.isOpenTAStatistics = true;
        AppData.Instance.firstFightStateList[0] = false;
        for (var run = 0; run < 2; run++)
        {
            BattleWorld.Run.ClearScene();
            BattleWorld.Run.InitData(1, Enums.StageType.Normal);
            // 21 seconds take in the marks at 10 and 20. The second run passes them too but must
            // add nothing, although it does report its start.
            game.PlayTo(21);
        }

        Assert.Equal(2, Events().Count(e => e.Name == "level_start"));
        Assert.Equal(["10", "20"], Events().Where(e => e.Name == "frist_level").Select(e => (string)e.Properties["frist_level_time"]!));
    }

    /// <summary>
    /// Lines without an event field are passed over. The file is read anew at each call, so it
    /// shows what has been written up to then.
    /// </summary>
    private List<(string Name, JsonObject Properties)> Events() =>
        [.. File.ReadLines(Report).Select(line => JsonNode.Parse(line)!).Where(line => line["event"] != null).Select(line => ((string)line["event"]!, line["properties"]!.AsObject()))];

    private sealed class InFolder : Storage
    {
        /// <summary>
        /// The initialiser runs once per storage, so every read gives the same folder; an
        /// expression body would create a new one each time.
        /// </summary>
        public override string Folder { get; } = Directory.CreateTempSubdirectory("tovik-").FullName;
    }
}
