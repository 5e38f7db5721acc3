namespace Tovik.Game;

/// <summary>A question that something outside a feature asks it, by name, until the feature answers it.</summary>
internal sealed record Hook(Destination LeadsTo, string? Lacks) : IMenuLine
{
    public static Hook Of(Destination leadsTo, Delegate? answer, string name) => new(leadsTo, answer == null ? $"{name} is still null" : null);
}
