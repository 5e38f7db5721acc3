using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Heroes;

/// <summary>What the tests of the hero screens do again and again.</summary>
internal static class HeroPageWorld
{
    public const int Kael = 401, Merla = 402, Moss = 403;
    public const int KaelCrest = 301, MossCrest = 303, Gold = 2, Dust = 12;

    public static PlayerDataMgr Account => PlayerDataMgr.Instance;

    public static UIHeroPanel Panel => UIMgr.Instance.Node.Find<UIHeroPanel>()!;

    /// <summary>The hero page of an account that has just passed the stage which opens it.</summary>
    public static GameWorld Open(params (int Id, int Number)[] items) => Open(null, items);

    public static GameWorld Open(TestServer? server, params (int Id, int Number)[] items)
    {
        var game = GameWorld.Menu(7, UIMenuBar.MenuType.Equipment, turn => Array.ForEach(items, item => turn.Ledger.Grant(item.Id, item.Number)), server);
        game.Press("HeroPageTab");
        return game;
    }

    /// <summary>Taps these one after the other, and each time waits until all has come to rest.</summary>
    public static void Press(this GameWorld game, params string[] names)
    {
        foreach (var name in names)
        {
            game.Tap(name);
            game.Live(0.8f);
        }
    }

    public static void Grow(int heroId, int grade, int level) => SampleAccount.Change(turn =>
    {
        var hero = turn.Of<Tovik.Server.Heroes>().owned[heroId];
        (hero.grade, hero.level) = (grade, level);
    });

    /// <summary>The skins of the figures that can be seen below an object.</summary>
    public static List<string> Figures(Node below) =>
        [.. below.FindAll<HeroSkinMode>().SelectMany(figure => figure.skins).Where(skin => skin.Node.Active).Select(skin => skin.Node.Name)];
}
