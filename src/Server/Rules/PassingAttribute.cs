namespace Tovik.Server;

/// <summary>Marks what a section has for one run or week only. <see cref="Bygones"/> keeps it while the next one is on.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PassingAttribute : Attribute;
