/*
 * Keeps three reward states for each weapon and moves them forward. Meet opens the normal form or,
 * with inRed, the red one as well; Claim hands out a reward and marks it, and once both forms are
 * claimed the whole becomes ready. Fill copies the states into the login reply.
 */
namespace Tovik.Server;

/// <summary>The weapons that a player has met, and the rewards for them.</summary>
public sealed class Collection : IInLogin
{
    public Dictionary<int, CollectedWeapon> weapons = [];

    public void Fill(Turn turn, LoginReply login) =>
        login.tujian = [.. weapons.Select(one => new CollectionEntry(one.Key, one.Value.normal, buffState: 0, one.Value.red, one.Value.whole))];

    public void Meet(int skillId, bool inRed)
    {
        weapons.TryAdd(skillId, new());
        var weapon = weapons[skillId];
        // Max only lets a state rise, so a second meeting cannot lower one that already stands
        // higher.
        weapon.normal = Math.Max(weapon.normal, CollectState.Met);
        if (inRed)
            weapon.red = Math.Max(weapon.red, CollectState.Met);
    }

    [Operation(Op.GetSkillCollectRewarrd)]
    public ItemsReply Claim(Turn turn, int id, int type)
    {
        var row = turn.Tables._skillCollectConfig.OfSkill(id) ?? throw new Refusal(Code.UnknownId);
        // A weapon missing from the dictionary is judged by a passing entry that is never stored.
        var weapon = weapons.GetValueOrDefault(id) ?? new();
        switch (type)
        {
            case CollectReward.NormalForm:
                Claim(turn, ref weapon.normal, CollectState.Met, CollectState.Claimed);
                break;
            case CollectReward.RedForm:
                Claim(turn, ref weapon.red, CollectState.Met, CollectState.Claimed);
                break;
            case CollectReward.Whole:
                Claim(turn, ref weapon.whole, CollectState.WholeReady, CollectState.WholeClaimed);
                break;
            default:
                throw new Refusal(Code.NotUnderstood);
        }
        // Checked after each claim, so whichever form is claimed second opens the whole. The test
        // for Locked keeps a ready or claimed whole from being opened again.
        if (weapon is { normal: CollectState.Claimed, red: CollectState.Claimed, whole: CollectState.Locked })
            weapon.whole = CollectState.WholeReady;
        return new(turn.Ledger.Grant([row.Reward(type)]));
    }

    private static void Claim(Turn turn, ref int state, int ready, int claimed)
    {
        turn.Need(state != claimed, Code.AlreadyTaken);
        turn.Need(state == ready, Code.ConditionNotMet);
        state = claimed;
    }
}
