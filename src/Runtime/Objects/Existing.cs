using System.Diagnostics.CodeAnalysis;

namespace Tovik.Runtime.Objects;

/// <summary>A destroyed object is as good as none, wherever somebody still holds it.</summary>
public static class Existing
{
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { Destroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { Destroyed: false };
}
