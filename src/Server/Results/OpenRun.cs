namespace Tovik.Server;

/// <summary>A run that is paid and has no result yet.</summary>
public sealed record OpenRun(int FightType, Day Began);
