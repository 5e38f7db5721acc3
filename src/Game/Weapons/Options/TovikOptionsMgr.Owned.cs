using System.Globalization;

namespace Tovik.Game;

// What the hero owns, and which weapons the run may offer.
public sealed partial class TovikOptionsMgr
{
    public bool IsUnLockedSkill(int type) => lockedWeaponList.Contains(type);

    public int GetSkillNumByType(int type) => _dicTovik.TryGetValue(type, out var option) ? option.level : 0;

    /// <summary>The owned weapons in the order of their first pick.</summary>
    public List<TovikOptionStr> GetTovikOptionStrList_Weapon() => [.. _dicTovik.Values.Where(o => OptionKind.IsWeapon(o.type))];

    /// <summary>The owned attributes in the order of their first pick.</summary>
    public List<TovikOptionStr> GetTovikOptionStrList_Attribute() => [.. _dicTovik.Values.Where(o => OptionKind.IsAttribute(o.type))];

    /// <summary>A copy of what is owned; empty when it isn't.</summary>
    public TovikOptionStr GetTovikOptionStr(int type) =>
        type >= OptionKind.Heal ? TovikOptionStrInit(type, 1) : _dicTovik.TryGetValue(type, out var option) ? option with { } : new();

    /// <summary>What an attribute multiplies by; 1 while it is not owned.</summary>
    public float GetAddValue(Enums.AttributeType type) => Attributes.GetAttributeSkillInfo(type) is { } row ? 1 + row.addNum / 100f : 1;

    /// <summary>The levels of all owned options for the result; the gun that everybody has is left out.</summary>
    public Dictionary<string, int> GameInsideSkillList() =>
        _dicTovik.Values.Where(o => o.type != (int)Enums.WeaponType.GunOrigin).ToDictionary(o => o.type.ToString(CultureInfo.InvariantCulture), o => o.level);

    /// <summary>Takes out of a list of weapons those that the hero can't have in this run, and returns it.</summary>
    public List<int> RemoveUnLockedAndSomeWeapon(List<int> list)
    {
        list.RemoveAll(id => OptionKind.IsCarried(id) ? !_dicTovik.ContainsKey(id) : !IsUnLockedSkill(id));
        return list;
    }

    /// <summary>The weapons that the stages reached so far have brought.</summary>
    public void InitWeaponLockedData()
    {
        lockedWeaponList.Clear();
        for (var stage = 1; stage <= PlayerDataMgr.Instance.curChapterId; stage++)
            foreach (var weapon in ConfigAssetsMgr.Instance._stageConfig.GetInfo(stage)?.newSkillList ?? [])
                if (IsMade(weapon) && !lockedWeaponList.Contains(weapon))
                    lockedWeaponList.Add(weapon);
    }

    private static bool IsMade(int weapon) => weapon != 0 && Global<WeaponSys>.Value?.Has(weapon) != false;

    /// <summary>A hero brings a weapon of his own into the run.</summary>
    public void AddNewTovikOptionsSkill(int type)
    {
        if (lockedWeaponList.Contains(type) || !IsMade(type))
            return;
        lockedWeaponList.Add(type);
        exclusiveWeaponList.Add(type);
    }
}
