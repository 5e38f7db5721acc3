/*
 * Changes switches and language in the settings and checks that they outlast a restart and reach
 * the words and numbers on the pages. Open and Pick go through the settings as a player would,
 * while Look opens pages by themselves and gathers their words. Tests about pages that are already
 * built set the language directly.
 */
using System.Text.RegularExpressions;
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
        // Only a new world on the same storage, so what it knows can come from nowhere else.
        using var again = new World(1, storage);
        // Names English as the language of the device. The Korean that was picked has to win over
        // it.
        LanguageMgr.Instance.LocalLanguageCheck("en_US");
        var sound = SoundManager.Instance;
        // The voice was not touched and is still on, which shows that the switches are stored one
        // by one.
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
        // Two letters are let through, so "Lv" passes and "Level" fails. The words in the list
        // above read the same in Chinese.
        Assert.DoesNotContain(game.Words.Except(same), word => word.Count(char.IsAsciiLetter) > 2);
    }

    [Fact]
    public void Pages_that_were_open_before_speak_the_new_language_too()
    {
        using var game = GameWorld.Menu(stage: 12);
        // Builds both pages in the old language first, as a page that opens for the first time
        // would not show the mistake.
        Look(game, UIDlgId.ChapterGift, UIDlgId.MiniGames2048Dlg);
        LanguageMgr.Instance.Pick(Enums.LanguageType.Korean);
        Look(game, UIDlgId.ChapterGift, UIDlgId.MiniGames2048Dlg);
        Assert.Matches(@"\p{IsHangulSyllables}", $"{UIMgr.Instance.Node.Find<UIChapterGiftItem>()!.chapterText}");
        Assert.Matches(@"\p{IsHangulSyllables}", $"{UIMgr.Instance.Node.Find<MiniGames2048Dlg>()!.noPowText}");
    }

    [Fact]
    public void And_they_write_numbers_as_it_does()
    {
        using var game = GameWorld.Menu(stage: 12, has: turn => turn.Ledger.Grant((int)Enums.CurrencyType.Gold, 20_000));
        UIDlgId[] pages = [UIDlgId.ChapterGift, UIDlgId.VipDlg, UIDlgId.Raffle, UIDlgId.NewDaysGift];
        // Each page must show an English number beforehand, or finding none after the change would
        // prove nothing.
        Assert.All(pages, page => Assert.Contains(Look(game, page), HasEnglishNumber));
        LanguageMgr.Instance.Pick(Enums.LanguageType.Vietnamese);
        Assert.DoesNotContain(Look(game, pages), HasEnglishNumber);

        // Finds a decimal point or a thousands comma, such as 1.5 or 20,000. A point before three
        // digits, as in 1.500, is not counted, since Vietnamese groups thousands that way.
        static bool HasEnglishNumber(string words) => Regex.IsMatch(words, @"\d\.\d(?!\d\d)|\d,\d{3}");
    }

    [Fact]
    public void Nothing_is_offered_that_leads_nowhere()
    {
        using var game = GameWorld.Menu();
        (CommonParam.PrivacyPolicyURL, CommonParam.isAudit) = ("https://example.org", true);
        Open(game);
        // Only the privacy page was given an address just before, so its button alone may be seen.
        Assert.Equal(["privacyGo"], ((string[])["fanPageGo", "chatGroupGo", "termsGo", "privacyGo", "redeemBtnGo"]).Where(game.Sees));
    }

    /// <summary>Opens pages one after the other and reads them.</summary>
    private static List<string> Look(GameWorld game, params UIDlgId[] pages)
    {
        var words = new List<string>();
        foreach (var page in pages)
        {
            UIMgr.Instance.ShowDlg(page);
            game.Live(0.2f);
            words.AddRange(game.Words);
            // Closed before the next page opens, so that the words of one are not read again with
            // the other.
            UIMgr.Instance.HideAllDlgAndTip();
        }
        return words;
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
