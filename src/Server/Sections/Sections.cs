using System.Collections.Frozen;
using System.Reflection;

namespace Tovik.Server;

/// <summary>All sections that this server knows.</summary>
internal static class Sections
{
    public static IReadOnlyList<Type> All { get; } =
        [.. typeof(ISection).Assembly.GetTypes().Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(ISection))).OrderBy(type => type.Name, StringComparer.Ordinal)];

    private static readonly FrozenDictionary<ItemKind, Type> Keepers = All
        .SelectMany(type => type.GetCustomAttribute<KeepsAttribute>()?.Kinds ?? [], (type, kind) => (kind, type))
        .ToDictionary()
        .ToFrozenDictionary();

    /// <summary>What no feature has taken over lies in the wallet.</summary>
    public static Type KeeperOf(int itemId) => Keepers.GetValueOrDefault(Items.KindOf(itemId), typeof(Wallet));
}
