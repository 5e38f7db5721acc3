/*
 * Builds the requests for stage progress, chapter rewards and daily challenges.
 */
namespace Tovik.Game;

// Stages and challenges.
public sealed partial class ServerSystem
{
    public static Call<ItemsReply> GetChapterReward(int index) => new(Op.GetChapterReward, ("index", index));

    public static Call<StagesReply> RoleChapterData() => new(Op.RoleChapterData);

    /// <summary>
    /// A challenge is named by its stage and its number together, while a daily challenge needs
    /// just an id.
    /// </summary>
    public static Call<ItemsReply> GetChapterChallengeAward(int stageId, int challenge) =>
        new(Op.GetChapterChallengeAward, ("stageId", stageId), ("challenge", challenge));

    public static Call<DailyChallengeReply> GetDailyChallengeData() => new(Op.GetDailyChallengeData);

    public static Call<ItemsReply> GetDailyChallengeAward(int id) => new(Op.GetDailyChallengeAward, ("id", id));
}
