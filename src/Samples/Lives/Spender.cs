using Tovik.Server;

namespace Tovik.Samples;

/// <summary>Turns what a player has into strength, on the pages that are open to him. A new way to grow gets its lines here.</summary>
public sealed partial class Spender(Visitor me, ConfigTables tables)
{
    /// <summary>This many HP are worth one point of attack.</summary>
    private const float HpAPoint = 5;

    /// <summary>A talent that adds nothing lies on the way to those that do.</summary>
    private const int TalentsInSight = 3;

    /// <summary>In all his life, without what resets and merges have given back.</summary>
    public long GoldSpent { get; private set; }

    private bool HasHeroes => HasPassed(GameParam.UnLockChapter_Hero);

    public void Spend()
    {
        Collect();
        TakePart();
        TryHisLuck();
        TakeGifts();
        TakePrivileges();
        Shop();
        Call();
        Invest(Dress);
        if (HasHeroes)
            RaiseHeroes();
        if (HasPassed(GameParam.UnLockChapter_Rune))
            SetRunes();
        if (HasPassed(GameParam.UnLockChapter_Relics))
            TendAltar();
        if (HasPassed(GameParam.UnLockChapter_Pet))
            RaisePets();
        if (HasPassed(GameParam.UnLockChapter_2048Game))
            PlayBoard();
        if (NextTalents(isSpecial: true) is [var special, ..])
            Do(Op.UnlockedRoleTalent, new { f_index = special.index });
        // Only gold has several uses. It goes where it adds most, step by step.
        Invest(() => Repeat(() => TalentOffers().Concat(GearOffers()).Concat(HeroOffers()).OrderByDescending(offer => offer.Gain / offer.Gold).Any(offer => Do(offer.Op, offer.Arguments))));
    }

    /// <summary>Notes what a step that earns nothing has cost.</summary>
    private void Invest(Action step)
    {
        var before = me.Held(Ledger.Gold);
        step();
        GoldSpent += before - me.Held(Ledger.Gold);
    }

    private static void Repeat(Func<bool> step)
    {
        while (step())
        {
        }
    }

    private static int GoldOf(List<AwardClassInfo> price) => price.Where(item => item.itemId == (int)Enums.CurrencyType.Gold).Sum(item => item.number);

    private bool HasPassed(int stage) => me.Of<Stages>().IsPassed(stage);

    private bool Do(Op op, object? arguments = null) => me.Try(op, arguments).Refused == null;

    private List<TalentInfo> NextTalents(bool isSpecial) =>
        [.. tables._talentConfig.Rows.Where(row => row.IsSpecial == isSpecial).ExceptBy(me.Of<Talents>().learned, row => row.index).OrderBy(row => row.index).Take(TalentsInSight)];

    private IEnumerable<Offer> TalentOffers()
    {
        if (NextTalents(isSpecial: false) is [var next, ..] inSight)
            yield return new(inSight.Sum(Gain), inSight.Sum(talent => talent.price), Op.UnlockedRoleTalent, new { f_index = next.index });

        static float Gain(TalentInfo talent) => (Enums.PlayerAttributeType)talent.attributeType switch
        {
            Enums.PlayerAttributeType.Power => talent.addValue,
            Enums.PlayerAttributeType.Hp => talent.addValue / HpAPoint,
            _ => 0,
        };
    }

    /// <param name="Gain">In points of attack.</param>
    private sealed record Offer(float Gain, int Gold, Op Op, object Arguments);
}
