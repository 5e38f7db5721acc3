/*
 * Builds the requests for pets and for the tree that belongs to them. Pets are named by id, and
 * lists of ids or skills pass through `Numbers`. Refining, resetting and composing each have their
 * own reply type, so a caller can't mix up their results.
 */
namespace Tovik.Game;

// Pets and their tree.
public sealed partial class ServerSystem
{
    public static Call<PetsReply> GetPetData() => new(Op.GetPetData);

    public static Call<ItemsReply> PetDecompose(IEnumerable<int> idList) => new(Op.PetDecompose, ("petIds", Numbers(idList)));

    public static Call<PetLevelReply> PetLevelUp(int petId) => new(Op.PetLevelUp, ("petId", petId));

    /// <summary>
    /// The main pet is sent apart from those merged into it, under `mainPetId` and `mergePetIds`.
    /// </summary>
    public static Call<PetComposeReply> PetCompose(int mainPetId, IEnumerable<int> mergeList) =>
        new(Op.PetCompose, ("mainPetId", mainPetId), ("mergePetIds", Numbers(mergeList)));

    /// <summary>
    /// `isLock` is an int, not a bool, and goes out as the caller gives it.
    /// </summary>
    public static Call PetLockedChange(int id, int isLock) => new(Op.PetLockedChange, ("id", id), ("isLock", isLock));

    /// <summary>With 0 no pet fights.</summary>
    public static Call PetFightChange(int id) => new(Op.PetFightChange, ("id", id));

    public static Call<PetCellReply> OpenPetCell() => new(Op.OpenPetCell);

    /// <summary>The listed skills stay as they are.</summary>
    public static Call<PetRefineReply> PetSkillRefining(int petId, IEnumerable<int> skillList) =>
        new(Op.PetSkillRefining, ("petId", petId), ("locked", Numbers(skillList)));

    public static Call<PetResetReply> PetResetting(int petId) => new(Op.PetResetting, ("petId", petId));

    public static Call PetRefliningResetting(int petId) => new(Op.PetRefliningResetting, ("petId", petId));

    public static Call<PetFastComposeReply> PetFastCompose() => new(Op.PetFastCompose);

    public static Call<PetTreeReply> GetPetTreeExpData() => new(Op.GetPetTreeExpData);

    public static Call<ItemsReply> GetPetTreeExpReward(int num) => new(Op.GetPetTreeExpReward, ("num", num));

    /// <summary>
    /// Answers with the same `PetTreeReply` as `GetPetTreeExpData`, so one handler can take both.
    /// </summary>
    public static Call<PetTreeReply> PetTreeWater(int type) => new(Op.PetTreeWater, ("type", type));
}
