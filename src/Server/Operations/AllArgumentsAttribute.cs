namespace Tovik.Server;

/// <summary>Marks a parameter whose members are the keys of the request, where these are too many for a line.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class AllArgumentsAttribute : Attribute;
