/*
 * Keeps the heroes with their grades, levels and skins, and the pieces that pay for them. Buying
 * takes the pieces through the ledger and then grants the hero or skin through it too, while Add
 * turns what arrives into an unlock or a piece count. Own makes a hero's record when it is first
 * needed, and Unlocked also insists that he is unlocked. Grade 0 marks a locked hero who may
 * already have skins.
 */
namespace Tovik.Server;

/// <summary>The heroes, their skins, and the crests and shards that buy them.</summary>
[Keeps(ItemKind.Hero, ItemKind.Skin, ItemKind.HeroPiece, ItemKind.SkinPiece)]
public sealed class Heroes : IKeeper
{
    public int inUse = HeroConfig.FirstHero;
    public Dictionary<int, OwnedHero> owned = [];
    public Stock pieces = [];

    /// <summary>
    /// The hero whom inUse names from the start is granted here, so the choice points to one that
    /// is owned.
    /// </summary>
    public void Begin(Turn turn) => turn.Ledger.Grant(HeroConfig.FirstHero, 1);

    public int Held(Turn turn, int id) => pieces.Held(id);

    public void Add(Turn turn, int id, int number)
    {
        if (Items.KindOf(id) is ItemKind.Hero or ItemKind.Skin)
            turn.Ledger.Exchange(id, Unlock(turn, id) ? number - 1 : number);
        else
            pieces.Change(id, number);
    }

    [Operation(Op.GetHeroSkinData)]
    public HeroesReply List(Turn turn) =>
        new(owned.ToDictionary(hero => hero.Key, hero => hero.Value.ToEntry(hero.Key)), pieces, inUse, turn.Ledger.Held((int)Enums.CurrencyType.MagicDust));

    [Operation(Op.ChangeHeroId)]
    public Reply Choose(Turn turn, int heroId)
    {
        // Called for its refusal alone, so a locked hero can't be put in use.
        Unlocked(turn, heroId);
        inUse = heroId;
        return Reply.None;
    }

    [Operation(Op.ChangeHeroSkinId)]
    public Reply Wear(Turn turn, int heroId, int skinId)
    {
        var hero = Unlocked(turn, heroId);
        turn.Need(hero.skins.Contains(skinId), Code.ConditionNotMet);
        hero.skin = skinId;
        return Reply.None;
    }

    [Operation(Op.HeroUnlocked_Normal)]
    public PiecesReply Buy(Turn turn, int heroId)
    {
        turn.Need(!Own(turn, heroId).IsUnlocked, Code.AlreadyTaken);
        // Grade 0 is the price of the unlock itself, and it is paid before the grant raises the
        // grade to 1.
        var paid = PayGrade(turn, heroId, grade: 0);
        turn.Ledger.Grant(heroId, 1);
        return paid;
    }

    /// <summary>
    /// The price is that of the grade before the rise: from grade 1 he pays GradePrice(1) and comes
    /// to 2. Where the table has no price, the promotion is refused.
    /// </summary>
    [Operation(Op.HeroSkinLevelUp_Grade)]
    public PiecesReply Promote(Turn turn, int heroId) => PayGrade(turn, heroId, Unlocked(turn, heroId).grade++);

    [Operation(Op.HeroUnlocked_Skin)]
    public PiecesReply BuySkin(Turn turn, int heroId, int skinId)
    {
        var skin = turn.Tables._HeroSkinConfig.GetInfo(skinId);
        // An unknown skin gives null, which equals no hero id, so the lines below can rely on a
        // row.
        turn.Need(skin?.heroId == heroId, Code.UnknownId);
        // Own and not Unlocked is asked, so a skin can be bought for a hero who is still locked.
        turn.Need(!Own(turn, heroId).skins.Contains(skinId), Code.AlreadyTaken);
        var paid = turn.Ledger.Pay(skin.skinPieceId, skin.costNum);
        turn.Ledger.Grant(skinId, 1);
        return new(paid);
    }

    [Operation(Op.HeroSkinLevelUp_Small)]
    public PaidReply LevelUp(Turn turn, int heroId)
    {
        var hero = Unlocked(turn, heroId);
        // Read before the level rises, so it is the price of the present level. No price means
        // that the grade allows no further level.
        var price = turn.Tables._heroLevelConfig.LevelPrice(RowOf(turn, heroId), hero.grade, hero.level) ?? throw new Refusal(Code.ConditionNotMet);
        hero.level++;
        turn.Count(Enums.TaskOverAllType.HeroLevelUp);
        return new(turn.Ledger.Pay(price));
    }

    /// <summary>He has the skin that these shards buy.</summary>
    public bool HasSkinOf(Turn turn, int piece) =>
        turn.Tables._HeroSkinConfig.Rows.Any(skin => skin.skinPieceId == piece && owned.GetValueOrDefault(skin.heroId)?.skins.Contains(skin.skinId) == true);

    private static HeroInfo RowOf(Turn turn, int heroId) => turn.Tables._heroConfig.GetInfo(heroId) ?? throw new Refusal(Code.UnknownId);

    private static PiecesReply PayGrade(Turn turn, int heroId, int grade)
    {
        var row = RowOf(turn, heroId);
        return new(turn.Ledger.Pay(row.pieceId, row.GradePrice(grade) ?? throw new Refusal(Code.ConditionNotMet)));
    }

    /// <summary>Gives a hero or a skin, and tells whether it is new.</summary>
    private bool Unlock(Turn turn, int id)
    {
        // Skins are looked up first, and an id that is not in their table is taken for a hero.
        if (turn.Tables._HeroSkinConfig.GetInfo(id) is { } skin)
        {
            var skins = Own(turn, skin.heroId).skins;
            if (skins.Contains(id))
                return false;
            skins.Add(id);
            return true;
        }
        var hero = Own(turn, id);
        if (hero.IsUnlocked)
            return false;
        hero.grade = 1;
        return true;
    }

    private OwnedHero Own(Turn turn, int heroId)
    {
        // RowOf refuses an unknown hero before a record is made for him.
        var first = turn.Tables._HeroSkinConfig.FirstSkin(RowOf(turn, heroId).heroId);
        // An existing record stays untouched. A new one has the first skin, on and owned, but
        // keeps grade 0 and so is locked.
        owned.TryAdd(heroId, new OwnedHero { skins = [first], skin = first });
        return owned[heroId];
    }

    private OwnedHero Unlocked(Turn turn, int heroId) => Own(turn, heroId) is { IsUnlocked: true } hero ? hero : throw new Refusal(Code.ConditionNotMet);
}
