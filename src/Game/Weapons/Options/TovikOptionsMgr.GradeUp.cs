namespace Tovik.Game;

// The level that is offered for diamonds or a video after a pick.
public sealed partial class TovikOptionsMgr
{
    /// <summary>A weapon as it is and as it would be, or nothing. While any last form is within reach, only those are offered.</summary>
    public List<TovikOptionStr> GetTovikGradeUpItem(out bool isGradeUp, int type)
    {
        var profile = PlayerDataMgr.Instance;
        var lastForms = _dicTovik.Keys.Where(id => IsBeforeLastForm(id) && CanRise(_dicTovik[id])).ToList();
        isGradeUp = lastForms.Count > 0
            ? Rolls(profile.Probality_InsideLevelUp_Red)
            : OptionKind.IsWeapon(type) && GetSkillNumByType(type) < WeaponSkillInfo.LastPlainLevel && Rolls(profile.Probality_InsideLevelUp_Normal);
        if (!isGradeUp)
            return [];
        if (lastForms.Count > 0 && !lastForms.Contains(type))
            type = Rand.Pick(lastForms);
        return [GetTovikOptionStr(type), TovikOptionStrInit(type, GetSkillNumByType(type) + 1)];

        static bool Rolls(int chance) => chance > 0 && Rand.Int(0, 100) < chance;
    }
}
