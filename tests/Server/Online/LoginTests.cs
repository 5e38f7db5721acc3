/*
 * Checks registration, which is also the login: an unknown name gets an account, a known one gets
 * its account back with a new session. The tests share no fixture; each opens and disposes its own
 * server, with TestServer.Open where settings or a restart matter.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class LoginTests
{
    [Fact]
    public void The_first_login_makes_an_account_with_all_that_a_new_player_has()
    {
        using var server = TestServer.Open();

        var answer = server.Post(Op.Game_Register, "", new { userName = "a", server.Settings.password, advId = "", extend = new { } });

        Assert.Equal(10002, answer.opCode);
        var login = Wire.Read<LoginReply>(answer.body);
        Assert.Equal((100, 150, 1, 1, 1), (login.diamonds, login.gold, login.silverKeyCnt, login.lv, login.stage.maxStage));
        // No seconds are left to wait because stamina is already at its maximum of 30.
        Assert.Equal((30, 30, 0, 5, 5), (login.strength, login.maxStrength, login.strengthSeconds, login.buyStrengthAdCnt, login.buyDiamondCnt));
        Assert.Equal(("0", $"{server.Clock.GetUtcNow().ToUnixTimeMilliseconds()}"), (login.nickNameUpdateTime, login.registerTime));
        Assert.Equal((server.Settings.httpServer, server.Settings.socketServer), (login.httpServer, login.socketServer));
        Assert.True(RoleName.IsValid(login.nickName));
        Assert.Empty(login.itemList);
        // Comparing the raw text also pins the order of the fields and that unlock and skinList
        // are strings.
        Assert.Equal(
            """{"heroList":{"401":{"heroId":401,"grade":1,"lv":1,"unlock":"1","skinList":"40101","skin":40101}},"heroPart":{},"userHero":401,"heroCoin":0}""",
            server.Post(Op.GetHeroSkinData, login.session).body);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(65, true)]
    [InlineData(8, false)]
    public void A_wrong_name_or_password_opens_nothing(int letters, bool rightPassword)
    {
        using var server = TestServer.InMemory();

        var answer = server.Post(Op.Game_Register, "", new { userName = new string('a', letters), password = rightPassword ? server.Settings.password : "x" });

        // Lengths 0 and 65 fail with the right password and length 8 with a wrong one, all with
        // one answer that does not tell which part was wrong.
        Assert.Equal(new Answer(20008, ""), answer);
    }

    [Fact]
    public void A_login_ends_the_session_before_it_and_time_ends_none()
    {
        using var server = TestServer.InMemory();
        // Tuple elements are evaluated from left to right, so the second login of "a" comes last
        // and replaces the session of the first.
        var (first, other, second) = (server.Visit("a"), server.Visit("b"), server.Visit("a"));

        server.Clock.Move(TimeSpan.FromDays(400));

        Assert.Equal(first.Login.id, second.Login.id);
        Assert.NotEqual(first.Login.id, other.Login.id);
        Assert.Equal(Code.SessionUnknown, first.Try(Op.UpdatePing).Refused);
        Assert.Null(second.Try(Op.UpdatePing).Refused);
        Assert.Null(other.Try(Op.UpdatePing).Refused);
    }

    [Fact]
    public void A_server_comes_back_on_its_ports_with_its_secrets_and_knows_its_sessions()
    {
        using var server = TestServer.Open();
        var (settings, visitor) = (server.Settings, server.Visit());
        visitor.Ask(Op.SendGuideData, new { newUserGuide = "777001,2" });

        server.Restart();

        Assert.Equal(settings, server.Settings);
        Assert.Equal(settings, ServerSettings.Load(ServerFolder.SettingsIn(server.Home)));
        // The old session has to be tried before the next line, where the same player logs in
        // again and thereby ends it.
        Assert.Equal(10000, server.Post(Op.UpdatePing, visitor.Login.session).opCode);
        Assert.Equal("777001,2", server.Visit().Login.newUserGuide);
        // File.GetUnixFileMode is not supported on Windows. Elsewhere only the owner may read and
        // write the settings.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(ServerFolder.SettingsIn(server.Home)));
    }
}
