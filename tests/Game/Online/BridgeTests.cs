/*
 * Sends the game's SDK calls to a scripted platform and checks both directions: the text in which
 * a call goes out, and who hears the answer that comes in. A test asks through KorvexControl or
 * SDKControl, plays the platform's part with Answer or LogIn, and compares the strings gathered in
 * heard and log. The order of the answers matters, because a callback waits for a kind of answer
 * and not for one request.
 */
using static Tovik.Tests.Game.Online.ScriptedPlatform;

namespace Tovik.Tests.Game.Online;

public sealed class BridgeTests : IDisposable
{
    private readonly World world = new();
    private readonly ScriptedPlatform platform = new();
    private readonly List<string> log = [];
    /// <summary>
    /// xUnit makes a new instance for each test, so both lists start empty.
    /// </summary>
    private readonly List<string> heard = [];

    public BridgeTests() => world.Log.Line += (_, text) => log.Add(text);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Calls_travel_as_names_numbers_and_compact_json()
    {
        KorvexControl.Login(SdkType.ZelSdk);
        KorvexControl.Pay<ZelPurchase>("iap_101", (_, _) => { });
        KorvexControl.IsAdReady(new TopOnAdParams { adAlias = "a", scenarioId = "b" });
        KorvexControl.Level("one", LevelStatus.Fail);
        KorvexControl.Trigger("bare");
        KorvexControl.Trigger("full", ("n", 5_000_000_000), ("t", "x"));
        // Leaves no line among the expected calls: eight calls go in and seven come out.
        KorvexControl.Get<DeviceSdk>().GetDevice(null);
        SDKControl.Instance.BindPlatformClick(BindPlatform.FaceBook, _ => { }, _ => { });

        // Nulls stay in the JSON, LevelStatus.Fail travels as 2, and 5000000000, too big for an
        // int, stays a bare number.
        Assert.Equal(
        [
            "login(ZelSdk)",
            """pay({"alias":"iap_101","orderId":null,"payFinishUrl":null,"serverId":null,"roleId":null})""",
            """isAdReady({"adAlias":"a","scenarioId":"b"})""",
            "level(one | 2)",
            "trigger(bare | )",
            """trigger(full | {"n":5000000000,"t":"x"})""",
            "switchAccount(ZelSdk | Facebook)",
        ], platform.Calls);
    }

    [Fact]
    public void The_last_video_hears_its_result_once_and_every_status()
    {
        // The second request takes the place of the first, whose callbacks hear nothing from then
        // on.
        foreach (var name in new[] { "first", "second" })
            KorvexControl.ShowAd<TopOnAdInfo>(new(), (ok, _) => heard.Add($"{name} {ok}"), (status, _) => heard.Add($"{name} {status}"));

        // A status may come as a number or as a name: 5 is heard as Showed, "Closed" as itself.
        Answer(SdkEvent.AdStatus, new { status = 5 });
        Answer(SdkEvent.AdResult, new { isSuccess = true });
        // The first result used up its callback, so this one ends in the log, while the status
        // callback goes on listening.
        Answer(SdkEvent.AdResult, new { isSuccess = true });
        Answer(SdkEvent.AdStatus, new { status = "Closed" });

        Assert.Equal(["second Showed", "second True", "second Closed"], heard);
        Assert.Contains("OnResponse:AdResult not found", log);
    }

    [Fact]
    public void A_callback_can_wait_for_the_next_answer_of_its_kind()
    {
        // The inner request is made while "one" is being handled. Clearing the callback after the
        // call would wipe out the new one, and "two" would go unheard.
        KorvexControl.Pay<ZelPurchase>("a", (_, _) => KorvexControl.Pay<ZelPurchase>("b", (_, err) => heard.Add(err!)));

        Answer(SdkEvent.Pay, new { err = "one" });
        Answer(SdkEvent.Pay, new { err = "two" });
        Answer(SdkEvent.Pay, new { err = "three" });

        Assert.Equal(["two"], heard);
    }

    [Fact]
    public void One_answer_ends_all_bindings_that_wait()
    {
        foreach (var name in new[] { "first", "second" })
            KorvexControl.Get<UserSdk>().BindPlatform<ZelUserData>(SdkType.ZelSdk, 0, _ => heard.Add(name));

        Answer(SdkEvent.BindPlatform, new { });
        Answer(SdkEvent.BindPlatform, new { });

        Assert.Equal(["first", "second"], heard);
    }

    [Fact]
    public void A_list_of_purchases_is_never_read_from_a_file()
    {
        var file = Path.GetTempFileName();
        // A reader that took the text for a path would find this list and hear "stolen".
        File.WriteAllText(file, """[{"cpOrderId":"stolen"}]""");
        foreach (var text in new[] { file, """[{"cpOrderId":"own"}]""" })
        {
            KorvexControl.GetPurchaseList<ZelPurchase>(list => heard.Add(list?[0].cpOrderId ?? "none"));
            Answer(SdkEvent.GetPurchase, new { purchaseListJson = text });
        }
        File.Delete(file);

        Assert.Equal(["none", "own"], heard);
    }

    [Fact]
    public void The_boot_goes_on_with_a_changed_account_only_and_no_secret_is_logged()
    {
        var sdk = SDKControl.Instance;
        (sdk.OnLoadingUserNameAction, sdk.OnLoginFailedAction) = (heard.Add, () => heard.Add("failed"));
        sdk.InitSDKData();
        // A second call must not attach the handlers twice, or the answers below would be heard
        // double.
        sdk.InitSDKData();

        // Adds nothing to heard. The two answers after it each add "failed", and the last one
        // passes its name on.
        LogIn("secret-bound", "2");
        Answer(SdkEvent.Login, new { err = "offline" });
        Answer(SdkEvent.Login, new { userData = "secret-garbage" });
        LogIn("secret-name", "1");

        Assert.Equal(["failed", "failed", "secret-name"], heard);
        Assert.DoesNotContain(log, line => line.Contains("secret"));
    }

    [Fact]
    public void A_failed_binding_says_so_and_leaves_the_next_login_alone()
    {
        var sdk = SDKControl.Instance;
        sdk.OnLoadingUserNameAction = heard.Add;
        sdk.InitSDKData();
        // The binding takes the next login answer for itself: the error gives False, and the login
        // after it is handled as usual.
        sdk.BindPlatformClick(BindPlatform.Google, type => heard.Add($"bound {type}"), ok => heard.Add($"{ok}"));

        Answer(SdkEvent.Login, new { err = "no" });
        LogIn("name", "1");

        Assert.Equal(["False", "name"], heard);
    }

    [Fact]
    public void A_hit_shakes_the_gamepad_without_garbage_unless_that_is_switched_off()
    {
        Global<IPlatform>.Value = null;
        Assert.Equal(0, Garbage.Of(SDKControl.Instance.Vibration));
        Assert.Equal(0.1f, world.Input.Rumble);

        // Clears the 0.1 of the first hit, which would otherwise still be there.
        world.Input.Rumble = 0;
        SoundManager.Instance.SetVibrateStatus();
        SDKControl.Instance.Vibration();
        Assert.Equal(0, world.Input.Rumble);
    }
}
