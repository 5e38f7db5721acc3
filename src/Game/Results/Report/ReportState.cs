namespace Tovik.Game;

/// <summary>The numbers are told to the analytics.</summary>
public enum ReportState { Sent, Accepted, Failed }
