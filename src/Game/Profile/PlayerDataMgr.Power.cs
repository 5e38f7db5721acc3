namespace Tovik.Game;

// Attack and HP, summed up anew at each question from all that the player owns.
public sealed partial class PlayerDataMgr
{
    /// <summary>The main talent that makes the percentages of gear and skins count a little more.</summary>
    private const int MasteryTalent = 110;
    private const float Mastery = 1.05f;

    /// <summary>A tester's head start.</summary>
    public int playerBaseAttack;
    public int playerBaseHp;

    /// <summary>What his heroes, talents, runes, gear, skins and altar give him.</summary>
    public int GetPlayerPower() => Sum(Strength.Power, playerBaseAttack, AltarDataMgr.Instance.GetAltarPowerNumber());

    public int GetPlayerHp() => Sum(Strength.Hp, playerBaseHp, AltarDataMgr.Instance.GetAltarHpNumber());

    /// <summary>What a hero would have if he were played.</summary>
    public int CalculateHeroBasePower(int heroId) => Capped(HeroBase(Strength.Power, heroId));

    public int CalculateHeroBaseHp(int heroId) => Capped(HeroBase(Strength.Hp, heroId));

    /// <summary>What the next level adds to that; null at his last.</summary>
    public (int Power, int Hp)? NextHeroGain(int heroId)
    {
        return GetHeroData(heroId) is var hero && hero.level < hero.Row.TopLevel ? (Gain(Strength.Power), Gain(Strength.Hp)) : null;

        int Gain(Strength of) => Capped(HeroBase(of, heroId, 1) - HeroBase(of, heroId));
    }

    /// <summary>Whether this piece at that level would leave him weaker than what he wears in its slot.</summary>
    public bool IsLoss(EquipmentInfo piece, int level, EquipmentData worn)
    {
        var of = piece.AddsPower ? Strength.Power : Strength.Hp;
        List<(EquipmentInfo, int)> others = [];
        foreach (var other in EquipmentDataMgr.Instance.GetOnWearEquipmentList())
            if (other.Row is { } row && row.AddsPower == piece.AddsPower && row.type != piece.type)
                others.Add((row, other.level));
        return With(piece, level) < With(worn.Row!, worn.level);

        int With(EquipmentInfo row, int rowLevel) => Sum(of, 0, 0, [.. others, (row, rowLevel)]);
    }

    public void SetPlayerBaseInfo_Test(int hp, int attack)
    {
        if (CommonParam.isOpenTest)
            (playerBaseHp, playerBaseAttack) = (hp, attack);
    }

    /// <summary>Keeps the highest attack and HP that he ever had.</summary>
    public void PowerAndHpTAStatistics()
    {
        var save = AppData.Instance;
        save.roleMaxPower = Math.Max(save.roleMaxPower, GetPlayerPower());
        save.roleMaxHp = Math.Max(save.roleMaxHp, GetPlayerHp());
        AppData.SaveData();
    }

    private int Sum(Strength of, int headStart, int altar) => Sum(of, headStart, altar, GearFor(of));

    private int Sum(Strength of, int headStart, int altar, IEnumerable<(EquipmentInfo Piece, int Level)> gear)
    {
        var total = headStart + HeroBase(of, curHeroId) + GetTanlentAddValue(of.Talents);
        foreach (var worn in RuneDataMgr.Instance.GetWearListData())
            if (worn.Row is { } rune && rune.type == of.Runes)
                total += rune.value + ValueOf(rune.entryList, of.Flat);

        var percent = of.IsPower ? ValueOf(GetAllHeroSkinEntryList(), of.Percent) : 0;
        foreach (var (piece, level) in gear)
        {
            total += piece.ValueAt(level);
            percent += ValueOf(piece.entryList, of.Percent) + ValueOf(piece.entryList, of.MixedPercent);
        }

        var mastery = GetMainTalentTypeList().Contains(MasteryTalent) ? Mastery : 1;
        return Capped(total + (long)MathF.Round(total * percent * 0.01f * mastery) + altar);
    }

    /// <param name="more">So many levels above his own.</param>
    private long HeroBase(Strength of, int heroId, int more = 0)
    {
        long value = 0, percent = 0;
        if (Tables._heroConfig.GetInfo(heroId) is { } hero)
        {
            // A run may begin although the list of the heroes has not come: nobody steps on the field without HP.
            var level = Tables._heroLevelConfig.GetInfo((heroDic.GetValueOrDefault(heroId)?.level ?? 1) + more) ?? new();
            var (own, gained) = of.IsPower ? (hero.heroBasePower, level.hero_power) : (hero.heroBaseHp, level.hero_hp);
            value = own + (long)MathF.Round(hero.growpPrecent * gained);
        }
        foreach (var id in PerksWith(heroId, more))
        {
            if (Tables._entryConfig.GetInfo(id) is not { } perk)
                continue;
            if (of.HeroPercent.Contains(id) || perk.type == Enums.EntryType.AddHpAndPower)
                percent += perk.value;
            else if (of.HeroFlat.Contains(id) || perk.type == of.Flat)
                value += perk.value;
        }
        return value * (100 + percent) / 100;
    }

    /// <summary>A trial piece takes the place of the worn weapon, at the highest level that he owns.</summary>
    private IEnumerable<(EquipmentInfo Piece, int Level)> GearFor(Strength of)
    {
        var gear = EquipmentDataMgr.Instance;
        foreach (var worn in gear.GetOnWearEquipmentList())
            if (worn.Row is { } piece && piece.AddsPower == of.IsPower && !IsReplacedByTrial(piece))
                yield return (piece, worn.level);
        if (of.IsPower && Tables._equipmentConfig.GetInfo(GetTryId()) is { } trial)
            yield return (trial, gear.GetMaxEquipmentLevelAll());
    }

    private static long ValueOf(List<int> perks, Enums.EntryType type) =>
        perks.Sum(id => Tables._entryConfig.GetInfo(id) is { } perk && perk.type == type ? perk.value : 0L);

    private static int Capped(long value) => Balances.Add(0, value);
}
