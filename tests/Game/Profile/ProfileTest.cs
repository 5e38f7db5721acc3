/*
 * Gives the profile tests short ways to fill the managers through their own loading methods and to
 * read them afterwards.
 */
namespace Tovik.Tests.Game.Profile;

/// <summary>The managers of an account without scene or server, filled from replies that a test makes up.</summary>
public abstract class ProfileTest : GameWorld
{
    protected static PlayerDataMgr Role => PlayerDataMgr.Instance;

    protected static CurrencyMgr Wallet => CurrencyMgr.Instance;

    protected static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>
    /// A negative number takes items away again.
    /// </summary>
    protected static void Obtain(int itemId, int number) => ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = itemId, number = number }, "TestPanel");

    /// <summary>
    /// Unless told otherwise he owns and wears his first skin: 402 gets 40201.
    /// </summary>
    protected static HeroEntry Hero(int id, int grade = 1, int level = 1, string? skins = null) => new(id, grade, level, "1", skins ?? $"{id}01", id * 100 + 1);

    /// <summary>The first one is played.</summary>
    protected static void Heroes(params HeroEntry[] heroes) => Role.LoadingHeroData(new(heroes.ToDictionary(hero => hero.heroId), [], heroes[0].heroId, 0));

    protected static StageEntry Stage(int id, int challenge = 0, params List<int> boxes) => new(id, 1, 60, 10, [], challenge, boxes, false);

    /// <summary>
    /// Sends a login reply with nothing but the stage, so call it before loading other things that
    /// a reply may reset.
    /// </summary>
    protected static void Reach(int stage, params List<StageEntry> records) => Role.LoadingData(new LoginReply { stage = new(stage, stage, records) });
}
