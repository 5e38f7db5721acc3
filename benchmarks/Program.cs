/*
 * Runs the measurements that the arguments name and turns their outcome into the exit code. The
 * library is opened first, before a measurement is picked. The result has three states: true for
 * kept, false for not kept and null for arguments that match nothing.
 */
using Tovik.Benchmarks;

Library.Open(typeof(Player).Assembly);
// Shared by the full run and by "menu" alone, so an entry added here joins both.
Action<Report>[] menu = [TalentPath.Measure, Shop.Measure, Numbers.Measure, WayIn.Measure, Menu.Measure, FullBag.Measure];
// Patterns are tried from the top, so a longer one has to stand before the general one of the same
// word: "balance daily" would otherwise reach the plain series with "daily" as its first argument.
// The single & for "weapons" runs the second measurement even when the first has failed.
bool? isKept = args switch
{
    [] => Report.Of([
        Touches.Measure, Skirmish.Measure, Horde.Measure, Battle.Measure, Traffic.Measure, OldAccount.Measure, RunEnd.Measure, .. menu,
        Drawing.Measure, LateBattle.Measure, Pages.Measure, static report => report.Apart("evening"), Startup.Measure]),
    ["server"] => Report.Of(Traffic.Measure),
    ["battle"] => Report.Of(Battle.Measure),
    ["late"] => Report.Of(LateBattle.Measure),
    ["menu"] => Report.Of(menu),
    ["pages"] => Report.Of(Pages.Measure),
    ["evening"] => Report.Of(Evening.Measure),
    ["results"] => Report.Of(RunEnd.Measure),
    ["life"] => Balance.MeasureLife(),
    ["life", var luck] => Balance.MeasureLife(int.Parse(luck)),
    ["balance", "daily", .. var series] => Balance.MeasureDaily(new(series)),
    ["balance", "boxes", .. var series] => Balance.MeasureBoxes(new(series)),
    ["balance", "challenges", .. var series] => Balance.MeasureChallenges(new(series)),
    ["balance", "season", .. var series] => Balance.MeasureSeason(new(series)),
    ["balance", .. var series] => Balance.Measure(new(series)),
    ["bosses", .. var series] => BossFights.Measure(new(series)),
    ["tune", "daily", .. var series] => Tune(series, static series => series.Daily()),
    ["tune", "boxes", .. var series] => Tune(series, static series => series.Boxes()),
    ["tune", "challenges", .. var series] => Tune(series, static series => series.Handicaps()),
    ["tune", "season", .. var series] => Tune(series, static series => series.Season()),
    ["tune", "hp", .. var series] => Tune(series, static series => series.Main(), byHp: true),
    ["tune", .. var series] => Tune(series, static series => series.Main()),
    ["weapons"] => Armoury.Measure([]) & Kennel.Measure(),
    ["weapons", "pets"] => Kennel.Measure(),
    ["weapons", "perks", .. var names] => WeaponPerks.Measure(names),
    ["weapons", .. var names] => Armoury.Measure(names),
    _ => null,
};
if (isKept == null)
    Console.Error.WriteLine($"\"{string.Join(' ', args)}\" measures nothing; ./bench --help lists what there is.");
// Null is not equal to true either, so unknown arguments end with 1 just as a missed limit does.
return isKept == true ? 0 : 1;

// Only tells, so it has no limits to keep.
static bool Tune(string[] args, Func<Series, IEnumerable<Trial>> trials, bool byHp = false)
{
    var series = new Series(args);
    Tuner.Tune(series, trials(series), byHp);
    return true;
}
