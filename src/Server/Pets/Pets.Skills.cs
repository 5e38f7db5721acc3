/*
 * Redraws, restores and fills the skills of a pet. Refine saves the old skills before it replaces
 * those that aren't locked, and KeepOld can put them back. Learn and Refine both get new skills
 * from Draw, which keeps the kinds apart.
 */
namespace Tovik.Server;

// Passive skills. Of two of one kind only the later would count, so a pet never has both.
public sealed partial class Pets
{
    [Operation(Op.PetSkillRefining)]
    public PetRefineReply Refine(Turn turn, int petId, List<int> locked)
    {
        var pet = Owned(petId);
        // Locked holds skill ids, not slots. At least one skill must stay unlocked, so a pet
        // without skills is refused as well.
        turn.Need(locked.Count < pet.skills.Count && locked.Distinct().Count() == locked.Count && locked.TrueForAll(pet.skills.Contains), Code.ConditionNotMet);
        List<AwardClassInfo> price = [turn.Constants.rafiningGoldPay];
        // One locked skill costs the first entry of the list, two the second.
        if (locked.Count > 0)
            price.Add(new() { itemId = Ledger.Diamond, number = turn.Constants.rafiningDiamondList[locked.Count - 1] });
        var paid = turn.Ledger.Pay(price);
        pet.skillsBefore = [.. pet.skills];
        foreach (var slot in Enumerable.Range(0, pet.skills.Count).Where(slot => !locked.Contains(pet.skillsBefore[slot])))
        {
            // Draw avoids the kinds of the locked skills and of the slots already done. With
            // skills [3, 5, 8] and 8 locked, slot 0 avoids the kind of 8, and slot 1 avoids that
            // and the kind of the new slot 0.
            var others = locked.Concat(pet.skills.Take(slot));
            pet.skills[slot] = Draw(turn, others, pet.skillsBefore[slot]);
        }
        turn.Count(Enums.TaskOverAllType.PetRafining);
        return new(paid, pet.skills);
    }

    /// <summary>The skills from before the last refining come back, once. What it cost does not.</summary>
    [Operation(Op.PetRefliningResetting)]
    public Reply KeepOld(Turn turn, int petId)
    {
        var pet = Owned(petId);
        turn.Need(pet.skillsBefore.Count > 0, Code.AlreadyTaken);
        (pet.skills, pet.skillsBefore) = (pet.skillsBefore, []);
        return Reply.Done;
    }

    private static void Learn(Turn turn, OwnedPet pet, int skills)
    {
        while (pet.skills.Count < skills)
            pet.skills.Add(Draw(turn, pet.skills));
    }

    /// <summary>
    /// Picks by weight among the rows whose kind isn't known yet; except bars a single skill, not
    /// its kind.
    /// </summary>
    private static int Draw(Turn turn, IEnumerable<int> known, int except = 0)
    {
        var rows = turn.Tables._petSkillConfig;
        var kinds = known.Select(id => rows[id].skillTypeId).ToHashSet();
        return turn.Chance.Pick(rows.Rows.Where(row => row.index != except && !kinds.Contains(row.skillTypeId)).ToList(), row => row.weight).index;
    }
}
