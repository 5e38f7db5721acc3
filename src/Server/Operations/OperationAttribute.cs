namespace Tovik.Server;

/// <summary>
/// Makes a method of a section, or a static one, the rule of an operation. It takes the <see cref="Turn"/>
/// and then arguments named like the keys of the request; one with a default may be missing.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OperationAttribute(Op op) : Attribute
{
    public Op Op => op;

    /// <summary>For the reports of a run, which share one number: the "event" whose "info" holds the arguments.</summary>
    public int Event { get; init; }

    public bool ForDevelopers { get; init; }
}
