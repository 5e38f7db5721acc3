using Tovik.Benchmarks;
using Tovik.Runtime.Content;

Library.Open();
var report = new Report();
Skirmish.Measure(report);
if (!args.Contains("--logic"))
    Drawing.Measure(report);
return report.Kept ? 0 : 1;
