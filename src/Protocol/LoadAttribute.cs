namespace Tovik.Protocol;

/// <summary>Marks an operation that only fetches. Where the server has no rule for it, it succeeds without a body and the game keeps what a new account has.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LoadAttribute : Attribute;
