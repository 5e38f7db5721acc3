namespace Tovik.Game;

// What a level-up offers.
public sealed partial class TovikOptionsMgr
{
    private const int MostOfAKind = 6;
    private const int LastAttributeLevel = 5;
    private const int MostForced = 2;
    private const int LightningChance = 80;
    private const int LightningBelow = 5;

    /// <summary>Another deal could bring other cards than the last one.</summary>
    public bool HasOthers { get; private set; }

    /// <summary>The cards of one level-up: those that were kept, as long as they can be dealt. The later it comes, the fewer weapons are among them.</summary>
    public List<TovikOptionStr> GenerateOptionInfo(int times, int num, List<int>? kept = null)
    {
        var candidates = Candidates();
        HasOthers = candidates.Count > num;
        var offers = kept is { Count: > 0 } && kept.TrueForAll(candidates.Contains) ? kept : Roll(candidates, times, num);
        if (times <= 1 && GameInsideData.Instance.GetCurStageType == Enums.StageType.Normal)
            ReviseTovikList(offers);
        return [.. offers.Select(id => TovikOptionStrInit(id, GetSkillNumByType(id) + 1))];
    }

    /// <summary>The weapons that a stage teaches with its first cards.</summary>
    public static IReadOnlyList<int> TaughtWeapons(int chapter) => chapter switch
    {
        1 => [(int)Enums.WeaponType.Region],
        2 => [(int)Enums.WeaponType.Tornado, (int)Enums.WeaponType.Rocket],
        4 => [(int)Enums.WeaponType.Boomerang],
        _ => [],
    };

    /// <summary>Gives some weapons at once in their last form.</summary>
    public void RandomSomeRedSkill(int num)
    {
        // A stored run gives back what was drawn at its beginning.
        if (isResumed)
            return;
        var carried = CarriedWeapon();
        var weapons = OptionKind.All.Where(id => OptionKind.IsWeapon(id) && (OptionKind.IsCarried(id) ? id == carried : IsUnLockedSkill(id))).ToList();
        for (; num > 0 && weapons.Count > 0; num--)
        {
            var weapon = Rand.Pick(weapons);
            weapons.Remove(weapon);
            for (var level = 0; level < WeaponSkillInfo.RedLevel; level++)
                ChooseTovikOption(weapon);
        }
    }

    /// <summary>The weapon with which the hero enters a run: the trial one, the worn one, or else the plain gun.</summary>
    public static int CarriedWeapon()
    {
        var trial = PlayerDataMgr.Instance.GetTryId();
        var equipment = trial > 0 ? trial : EquipmentDataMgr.Instance.WornAt(Enums.EquipmentType.Weapon)?.equipmentIndex ?? 0;
        return equipment > 0 ? ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(equipment)!.tovikSkillId : (int)Enums.WeaponType.GunOrigin;
    }

    private List<int> Candidates()
    {
        var weaponsFull = _dicTovik.Keys.Count(OptionKind.IsWeapon) >= MostOfAKind;
        var attributesFull = _dicTovik.Keys.Count(OptionKind.IsAttribute) >= MostOfAKind;
        return
        [
            .. OptionKind.All.Where(id => IsOnOffer(id) &&
                (_dicTovik.TryGetValue(id, out var owned) ? CanRise(owned) : !(OptionKind.IsWeapon(id) ? weaponsFull : attributesFull))),
        ];
    }

    private bool IsOnOffer(int id) => id switch
    {
        OptionKind.Heal => false,
        (int)Enums.AttributeType.AddCritical => CheckWandmasterSkill(),
        _ => OptionKind.IsAttribute(id) || (OptionKind.IsCarried(id) ? _dicTovik.ContainsKey(id) : IsUnLockedSkill(id)),
    };

    private bool CanRise(TovikOptionStr owned) => OptionKind.IsWeapon(owned.type)
        ? owned.level < WeaponSkillInfo.LastPlainLevel || owned.level == WeaponSkillInfo.LastPlainLevel && _dicTovik.ContainsKey(owned.redMust)
        : owned.level < LastAttributeLevel;

    private List<int> Roll(List<int> candidates, int times, int num)
    {
        if (candidates.Count == 0)
            return [OptionKind.Heal];
        if (candidates.Count <= num)
            return candidates;
        var share = CalculateWeaponProbability(times);
        var weapons = candidates.FindAll(OptionKind.IsWeapon);
        var others = candidates.FindAll(id => !OptionKind.IsWeapon(id));
        var offers = new List<int>();
        while (offers.Count < num)
        {
            var wanted = Rand.Int(0, 100) < share ? weapons : others;
            if (wanted.Count == 0)
                wanted = wanted == weapons ? others : weapons;
            var pick = Rand.Pick(wanted);
            wanted.Remove(pick);
            offers.Add(pick);
        }
        return offers;
    }

    /// <summary>The chance in percent that a card is a weapon.</summary>
    private int CalculateWeaponProbability(int times)
    {
        var p = ConfigAssetsMgr.Instance.GetCommonParam().tovikWeaponParamList;
        return (int)MathF.Max(MathF.Round(p[0] - paramsX3 * (p[2] * (times - 1))), MathF.Round(p[1] / paramsX3));
    }

    /// <summary>The first cards of a run are not all left to chance.</summary>
    private void ReviseTovikList(List<int> offers)
    {
        List<int> forced = [.. TaughtWeapons(GameInsideData.Instance.GetCurChapterId).Where(IsMade)];
        var own = ConfigAssetsMgr.Instance._heroConfig.GetInfo(PlayerDataMgr.Instance.curHeroId)?.exclusiveWeaponId ?? 0;
        if (forced.Count <= MostForced && own != 0 && exclusiveWeaponList.Contains(own))
            forced.Add(own);
        if (forced.Count <= MostForced && isFirstUsedLightningChain && GetSkillNumByType(LightningMace) is > 0 and < LightningBelow && Rand.Int(0, 100) < LightningChance)
            forced.Add(LightningMace);
        foreach (var id in forced)
            if (!offers.Contains(id) && offers.FindIndex(offer => !forced.Contains(offer)) is >= 0 and var place)
                offers[place] = id;
        HasOthers &= !offers.TrueForAll(forced.Contains);
    }
}
