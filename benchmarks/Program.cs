using Tovik.Benchmarks;

Library.Open(typeof(Player).Assembly);
if (args is ["balance", .. var rest])
{
    Balance.Measure(rest);
    return 0;
}
var report = new Report();
Skirmish.Measure(report);
Horde.Measure(report);
Battle.Measure(report);
if (!args.Contains("--logic"))
{
    Drawing.Measure(report);
    Launch.Measure(report);
}
return report.Kept ? 0 : 1;
