using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>The analytics client: a line of JSON for each report, in the player's folder. Nothing leaves the device.</summary>
internal sealed class AnalyticsFile(string? folder)
{
    private const string Name = "analytics.jsonl";

    private bool hasFailed;

    public void Write(string type, string? eventName, JsonObject properties)
    {
        if (folder == null)
            return;
        var line = Property.Map(("time", TAStatisticsControl.Now), ("type", type));
        if (eventName != null)
            line["event"] = eventName;
        line["properties"] = properties;
        try
        {
            File.AppendAllText(Path.Combine(folder, Name), line.ToJsonString() + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk would say so with every coin.
            if (!hasFailed)
                Debugger.LogError($"Analytics can't be written: {error.Message}");
            hasFailed = true;
        }
    }
}
