/*
 * Builds the requests that list, level, wear, compose and try equipment. Lists of ids pass through
 * `Numbers` before they enter a request. `Equipment_Wear` adds the `isFast` key only when it is
 * true, so an ordinary wear sends `wearList` alone.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<EquipmentReply> GetEquipmentData() => new(Op.GetEquipmentData);

    /// <summary>The type is a <see cref="LevelChange"/>.</summary>
    public static Call<PieceLevelReply> Equipment_LevelUpOrDecompose(int typeId, int id) =>
        new(Op.Equipment_LevelUpOrDecompose, ("type", typeId), ("id", id));

    /// <param name="isFast">Quick wear, which trades levels.</param>
    public static Call Equipment_Wear(IEnumerable<int> wearList, bool isFast = false) =>
        isFast ? new(Op.Equipment_Wear, ("wearList", Numbers(wearList)), ("isFast", true)) : new(Op.Equipment_Wear, ("wearList", Numbers(wearList)));

    /// <summary>
    /// The keys differ from the parameters: `mainEqId` goes out as `master`, the other ids as
    /// `materials`.
    /// </summary>
    public static Call<ComposeReply> Equipment_Compose(int mainEqId, IEnumerable<int> otherEqList) =>
        new(Op.Equipment_Compose, ("master", mainEqId), ("materials", Numbers(otherEqList)));

    public static Call<ComposeReply> Equipment_FastCompose() => new(Op.Equipment_FastCompose);

    public static Call<ItemsReply> GetCollectionReward(int index) => new(Op.GetCollectionReward, ("index", index));

    public static Call<TrialReply> TryEquipment(int id) => new(Op.TryEquipment, ("id", id));
}
