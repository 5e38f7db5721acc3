using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Settings;

public sealed class SettingsTests
{
    [Fact]
    public void Switches_and_language_are_there_after_a_restart()
    {
        var storage = new Storage();
        using (var game = GameWorld.Open(storage: storage))
        {
            Open(game);
            game.Tap("music");
            game.Tap("vibration");
            Pick(game, "Korean");
            AppData.OnQuitSave();
        }
        using var again = new World(1, storage);
        LanguageMgr.Instance.LocalLanguageCheck("en_US");
        var sound = SoundManager.Instance;
        Assert.Equal((false, true, false), (sound.GetCurBgMusicState(), sound.GetCurVoiceState(), sound.GetCurVibrateState()));
        Assert.Equal(Enums.LanguageType.Korean, LanguageMgr.Instance.languageId);
    }

    [Fact]
    public void A_language_changes_every_word_on_the_screen_at_once()
    {
        using var game = GameWorld.Menu(stage: 12);
        Open(game);
        Pick(game, "Chinese");
        string[] same = ["English", "VIP", "Tiếng Việt", VersionLabel.Text, PlayerDataMgr.Instance.GetRoleInfoRecord().name];
        Assert.DoesNotContain(game.Words.Except(same), word => word.Count(char.IsAsciiLetter) > 2);
    }

    [Fact]
    public void Pages_that_were_open_before_speak_the_new_language_too()
    {
        using var game = GameWorld.Menu(stage: 12);
        Look();
        LanguageMgr.Instance.Pick(Enums.LanguageType.Korean);
        Look();
        Assert.Matches(@"\p{IsHangulSyllables}", $"{UIMgr.Instance.Node.Find<UIChapterGiftItem>()!.chapterText}");
        Assert.Matches(@"\p{IsHangulSyllables}", $"{UIMgr.Instance.Node.Find<MiniGames2048Dlg>()!.noPowText}");

        void Look()
        {
            foreach (var page in (UIDlgId[])[UIDlgId.ChapterGift, UIDlgId.MiniGames2048Dlg])
            {
                UIMgr.Instance.ShowDlg(page);
                game.Live(0.2f);
                UIMgr.Instance.HideAllDlgAndTip();
            }
        }
    }

    [Fact]
    public void Nothing_is_offered_that_leads_nowhere()
    {
        using var game = GameWorld.Menu();
        (CommonParam.PrivacyPolicyURL, CommonParam.isAudit) = ("https://example.org", true);
        Open(game);
        Assert.Equal(["privacyGo"], ((string[])["fanPageGo", "chatGroupGo", "termsGo", "privacyGo", "redeemBtnGo"]).Where(game.Sees));
    }

    private static void Open(GameWorld game)
    {
        game.Tap("SettingButton");
        game.Live(1);
    }

    private static void Pick(GameWorld game, string language)
    {
        game.Tap("language");
        game.Live(0.4f);
        game.Tap(language);
    }
}
