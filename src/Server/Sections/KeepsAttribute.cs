namespace Tovik.Server;

/// <summary>The kinds of items that a section takes over from the wallet. What lay there of them moves at the next login.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class KeepsAttribute(params ItemKind[] kinds) : Attribute
{
    public IReadOnlyList<ItemKind> Kinds => kinds;
}
