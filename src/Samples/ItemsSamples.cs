/*
 * Shows the award screens with different loads and with things the player gains for the first time
 * or knows already. The awards are made up on the spot by Won, and nothing is granted to an
 * account.
 */
namespace Tovik.Samples;

internal sealed class ItemsSamples : FeatureSamples
{
    /// <summary>
    /// The three plain samples grow from 4 to 7 to 13 items. The last makes ids 1 to 7 with amounts
    /// from 1234 to 8638.
    /// </summary>
    public override IEnumerable<Sample> All =>
    [
        new("AwardScreen-1", () => Tip(UITipId.Award, Won((1, 60), (2, 2400), (3, 1), (101, 5)))),
        new("AwardScreen-2", () => Tip(UITipId.Award, Won((1, 60), (2, 2400), (3, 1), (101, 5), (6, 10), (1010105, 1), (401, 1))), 1.6f),
        new("AwardScreen-3", () => Tip(UITipId.Award, Won([.. Enumerable.Range(1, 7).Select(i => (i, i * 1234)), (701, 1), (81101, 1), (710104, 2), (212, 3), (301, 10), (501, 1)])), 3),
        new("AwardScreen-hero", () =>
        {
            // The id is registered before the award opens. The flag is the difference from the
            // known sample, which passes true.
            PlayerDataMgr.Instance.AddHeroShowId(402, false);
            Tip(UITipId.Award, Won((402, 1)));
        }),
        new("AwardScreen-known", () =>
        {
            PlayerDataMgr.Instance.AddHeroShowId(403, true);
            Tip(UITipId.Award, Won((403, 1)));
        }),
        new("AwardScreen-relic", () =>
        {
            AltarDataMgr.Instance.AddRelicsShowId(81101, false);
            Tip(UITipId.Award, Won((81101, 1)));
        }),
        new("ShowAwardScreen", () => Tip(UITipId.ShowAward, new ScoreAwardClass { titleId = 1022012, boxTrans = Somewhere(430, 300), itemList = Won((1, 30), (2, 500), (4, 1)) })),
    ];
}
