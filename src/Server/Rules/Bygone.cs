using System.Text.Json.Nodes;

namespace Tovik.Server;

/// <summary>What a section had for one run or week.</summary>
public sealed record Bygone(string Section, int Run, JsonObject State);
