namespace Tovik.Game;

// The spell hero's weapon: its last form is one of several spells, drawn anew from time to time.
public sealed partial class TovikOptionsMgr
{
    private const int NoSpell = 6;
    private const int Spells = (int)Enums.WeaponType.MagicalSpell;

    private readonly List<int> allLevelList = [];
    private int curSelectSkillLevel = NoSpell;

    /// <summary>The spell changes whenever it is looked at.</summary>
    private bool isShowSkillMes;

    public void InitHero_WandmasterData()
    {
        (isShowSkillMes, curSelectSkillLevel) = (false, NoSpell);
        allLevelList.Clear();
        exclusiveWeaponList.Clear();
    }

    /// <summary>The spell weapon is owned in its last form.</summary>
    public bool HoldsSpell => WeaponSkillInfo.IsLastFormAt(GetSkillNumByType(Spells));

    public bool CheckWandmasterSkill() => allLevelList.Count > 0;

    public void OpenShowSkillMes() => isShowSkillMes = true;

    /// <summary>The hero knows more spells.</summary>
    public void AddWandmasterSkillLevel(List<int> lvList)
    {
        allLevelList.AddRange(lvList.Except(allLevelList).ToList());
        allLevelList.Sort();
        if (allLevelList.Count > 0)
            AddNewTovikOptionsSkill(Spells);
    }

    /// <summary>The row of the current spell. 0 asks for a look at it, anything else for the weapon's numbers.</summary>
    public int GetCurWandmasterSkillLevel(int userId)
    {
        if (userId != 0 ? curSelectSkillLevel <= NoSpell : curSelectSkillLevel >= NoSpell && isShowSkillMes)
            RandomWandmasterSkillLevel();
        return curSelectSkillLevel;
    }

    /// <summary>The row by which the evolved weapon acts. Whoever knows no spell goes on throwing orbs.</summary>
    public int SpellRow() => GetCurWandmasterSkillLevel(1) is > NoSpell and var spell ? spell : WeaponSkillInfo.LastPlainLevel;

    /// <summary>Draws a spell. The sharper the hero's eye, the likelier one of the strong ones.</summary>
    public void RandomWandmasterSkillLevel()
    {
        if (allLevelList.Count == 0)
            return;
        curSelectSkillLevel = allLevelList[DrawSpell()];
        Debugger.Log($"The spell is now {curSelectSkillLevel}");
    }

    private int DrawSpell()
    {
        if (allLevelList.Count < 3)
            return Rand.Int(0, allLevelList.Count);
        var weak = GetSkillNumByType((int)Enums.AttributeType.AddCritical) switch { <= 2 => 80, <= 4 => 60, _ => 20 };
        return Rand.Int(0, 100) < weak ? Rand.Int(0, 2) : Rand.Int(2, allLevelList.Count);
    }
}
