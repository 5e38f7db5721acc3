using Tovik.Benchmarks;
using Tovik.Samples;

Library.Open(typeof(Player).Assembly);
if (args is ["life", .. var luck])
    return Balance.MeasureLife(luck is [var number] ? Life.Arrivals(luck: int.Parse(number)) : Life.Arrivals()) ? 0 : 1;
if (args is ["balance", "daily", .. var dailies])
    return Balance.MeasureDaily(new(dailies)) ? 0 : 1;
if (args is ["balance", "boxes", .. var boxes])
    return Balance.MeasureBoxes(new(boxes)) ? 0 : 1;
if (args is ["balance", "challenges", .. var hard])
    return Balance.MeasureChallenges(new(hard)) ? 0 : 1;
if (args is ["balance", "season", .. var arenas])
    return Balance.MeasureSeason(new(arenas)) ? 0 : 1;
if (args is ["balance", .. var stages])
    return Balance.Measure(new(stages)) ? 0 : 1;
if (args is ["bosses", .. var fought])
    return BossFights.Measure(new(fought)) ? 0 : 1;
if (args is ["tune", .. var range])
{
    var mode = range.FirstOrDefault();
    var series = new Series(mode is "daily" or "boxes" or "season" or "challenges" or "hp" ? range[1..] : range);
    Tuner.Tune(series, mode switch { "daily" => series.Daily(), "boxes" => series.Boxes(), "season" => series.Season(), "challenges" => series.Handicaps(), _ => series.Main() }, byHp: mode == "hp");
    return 0;
}
if (args is ["weapons", "pets"])
    return Kennel.Measure() ? 0 : 1;
if (args is ["weapons", "perks", .. var owners])
    return WeaponPerks.Measure(owners) ? 0 : 1;
if (args is ["weapons", .. var names])
    return Armoury.Measure(names) & (names.Length > 0 || Kennel.Measure()) ? 0 : 1;
var report = new Report();
if (args is ["server"])
{
    Traffic.Measure(report);
    return report.Kept ? 0 : 1;
}
if (args is ["battle"])
{
    Battle.Measure(report);
    return report.Kept ? 0 : 1;
}
if (args is ["menu"])
{
    TalentPath.Measure(report);
    Shop.Measure(report);
    Numbers.Measure(report);
    WayIn.Measure(report);
    Menu.Measure(report);
    FullBag.Measure(report);
    return report.Kept ? 0 : 1;
}
if (args is ["evening"])
{
    Evening.Measure(report);
    return report.Kept ? 0 : 1;
}
if (args is ["results"])
{
    RunEnd.Measure(report);
    return report.Kept ? 0 : 1;
}
Touches.Measure(report);
Skirmish.Measure(report);
Horde.Measure(report);
Battle.Measure(report);
Traffic.Measure(report);
OldAccount.Measure(report);
RunEnd.Measure(report);
TalentPath.Measure(report);
Shop.Measure(report);
Numbers.Measure(report);
WayIn.Measure(report);
Menu.Measure(report);
FullBag.Measure(report);
if (!args.Contains("--logic"))
{
    Drawing.Measure(report);
    report.Apart("evening");
    Startup.Measure(report);
}
return report.Kept ? 0 : 1;
