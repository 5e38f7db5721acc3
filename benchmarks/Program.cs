using Tovik.Benchmarks;
using Tovik.Runtime.Content;

Library.Open(typeof(Tovik.Game.Battle.Player).Assembly);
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
