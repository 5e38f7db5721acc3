/*
 * Checks how the language is chosen at the start, that a player's choice is kept, and that texts
 * on screen follow a change. The library is opened before the world is made, and LanguageMgr is
 * then asked through its Instance.
 */
using System.Reflection;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Core;

public sealed class LanguageTests : IDisposable
{
    private const int Rune = 2371100;

    /// <summary>
    /// Kept apart from the world, so that a second world can find what the first one saved.
    /// </summary>
    private readonly Storage storage = new();
    private World world;

    public LanguageTests()
    {
        Library.Open(Assembly.Load("Tovik.Game"));
        world = new World(1, storage);
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Both separators are understood. Chinese without a region, from CN or marked Hans is the
    /// simplified one, other regions get the traditional one, and unknown languages get English.
    /// </summary>
    [Theory]
    [InlineData("zh_CN", Enums.LanguageType.Chinese)]
    [InlineData("zh-Hans-CN", Enums.LanguageType.Chinese)]
    [InlineData("zh", Enums.LanguageType.Chinese)]
    [InlineData("zh-TW", Enums.LanguageType.TraditionalChinese)]
    [InlineData("zh_SG", Enums.LanguageType.TraditionalChinese)]
    [InlineData("ja_JP", Enums.LanguageType.Japanese)]
    [InlineData("fr", Enums.LanguageType.English)]
    [InlineData("", Enums.LanguageType.English)]
    public void A_start_speaks_the_language_of_the_device(string locale, Enums.LanguageType language)
    {
        LanguageMgr.Instance.LocalLanguageCheck(locale);
        Assert.Equal(language, LanguageMgr.Instance.GetLanguageType());
    }

    [Fact]
    public void What_the_player_picked_outlives_the_program()
    {
        LanguageMgr.Instance.LocalLanguageCheck("ko");
        LanguageMgr.Instance.Pick(Enums.LanguageType.Vietnamese);
        // The save must come before the first world goes. The next one has only the storage to
        // learn from, and the device's "en" must not win over the pick.
        AppData.OnQuitSave();
        world.Dispose();
        world = new World(1, storage);
        LanguageMgr.Instance.LocalLanguageCheck("en");
        Assert.Equal(Enums.LanguageType.Vietnamese, LanguageMgr.Instance.GetLanguageType());
    }

    [Fact]
    public void A_text_on_screen_changes_with_the_language()
    {
        LanguageMgr.Instance.LocalLanguageCheck("en");
        var text = world.Scene.Add(new Node("Text")).Add<Text>();
        text.Show(Rune);
        Assert.Equal("Boomerang Rune", text.ToString());
        // Show isn't called again: the text has to find its new wording by the number it was
        // given.
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.Korean);
        Assert.Equal("부메랑 룬", text.ToString());
    }
}
