/*
 * Builds the requests that list heroes, choose a hero or skin, unlock them and raise their level.
 * The two choices are untyped; the unlocks and the grade step answer with `PiecesReply`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<HeroesReply> GetHeroSkinData() => new(Op.GetHeroSkinData);

    public static Call ChangeHeroId(int heroId) => new(Op.ChangeHeroId, ("heroId", heroId));

    public static Call ChangeHeroSkinId(int heroId, int skinId) => new(Op.ChangeHeroSkinId, ("heroId", heroId), ("skinId", skinId));

    public static Call<PiecesReply> HeroSkinLevelUp_Grade(int heroId) => new(Op.HeroSkinLevelUp_Grade, ("heroId", heroId));

    /// <summary>
    /// Answers with `PaidReply`, not the `PiecesReply` of the grade step, so the two can't share a
    /// reply handler.
    /// </summary>
    public static Call<PaidReply> HeroSkinLevelUp_Small(int heroId) => new(Op.HeroSkinLevelUp_Small, ("heroId", heroId));

    public static Call<PiecesReply> HeroUnlocked_Normal(int heroId) => new(Op.HeroUnlocked_Normal, ("heroId", heroId));

    public static Call<PiecesReply> HeroUnlocked_Skin(int heroId, int skinId) =>
        new(Op.HeroUnlocked_Skin, ("heroId", heroId), ("skinId", skinId));
}
