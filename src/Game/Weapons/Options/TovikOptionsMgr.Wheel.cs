/*
 * Works out what a chest can give and draws it for the wheel, without changing any owned level.
 * GetAllTovikOptionsDic counts the levels still open to each owned option, and HorseLamp spends
 * that count lamp by lamp, so no option wins more levels than it has left.
 */
namespace Tovik.Game;

// What a chest gives.
public sealed partial class TovikOptionsMgr
{
    public const int Lamps = 16;

    /// <summary>How many levels a chest could still give to each owned option.</summary>
    public OrderedDictionary<int, int> GetAllTovikOptionsDic()
    {
        var remaining = new OrderedDictionary<int, int>();
        foreach (var (type, owned) in _dicTovik)
        {
            // A weapon below the last plain level counts only the plain levels, even if its last
            // form could follow. At that level it has one left if CanRise allows it, but the spell
            // weapon gets none here.
            var levels = !OptionKind.IsWeapon(type) ? LastAttributeLevel - owned.level
                : owned.level < WeaponSkillInfo.LastPlainLevel ? WeaponSkillInfo.LastPlainLevel - owned.level
                : type != Spells && CanRise(owned) ? 1 : 0;
            if (levels > 0)
                remaining[type] = levels;
        }
        return remaining;
    }

    /// <summary>The options on the wheel's lamps, and which of the lamps are won: neighbours, in the light's order.</summary>
    public List<int> HorseLamp(int number, out List<int> idList)
    {
        var remaining = GetAllTovikOptionsDic();
        var sum = remaining.Values.Sum();
        if (sum == 0)
        {
            idList = [Rand.Int(0, Lamps)];
            return [.. Enumerable.Repeat(OptionKind.Heal, Lamps)];
        }
        // Cut to 3 or 1 so that the draw below can't run dry: with 5 asked for, 4 levels left give
        // 3 lamps and 2 give 1.
        if (sum < number)
            number = sum > 2 ? 3 : 1;
        List<int> owned = [.. remaining.Keys];
        List<int> ring = [.. Enumerable.Range(0, Lamps).Select(_ => Rand.Pick(owned))];
        idList = [];
        for (var lamp = Rand.Int(0, Lamps); idList.Count < number;)
        {
            var open = owned.FindAll(type => remaining[type] > 0);
            var lastForms = open.FindAll(IsBeforeLastForm);
            lamp = (lamp + 1) % Lamps;
            // Last forms go first, judged by the owned level, which this draw doesn't raise.
            ring[lamp] = Rand.Pick(lastForms.Count > 0 ? lastForms : open);
            remaining[ring[lamp]]--;
            idList.Add(lamp);
        }
        return ring;
    }

    public bool IsInLastForm(int type) => OptionKind.IsWeapon(type) && WeaponSkillInfo.IsLastFormAt(GetSkillNumByType(type));

    private bool IsBeforeLastForm(int type) => OptionKind.IsWeapon(type) && GetSkillNumByType(type) == WeaponSkillInfo.LastPlainLevel;
}
