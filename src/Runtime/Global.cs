using Tovik.Runtime.Objects;

namespace Tovik.Runtime;

/// <summary>
/// The one instance of a type in the current world. A class offers it as its static <c>Instance</c>;
/// a component that was destroyed counts as absent.
/// </summary>
public static class Global<T> where T : class
{
    [ThreadStatic] private static T? value;
    [ThreadStatic] private static World? owner;

    public static T? Value
    {
        get => owner == World.Current && value is not Component { Destroyed: true } ? value : null;
        set => (owner, Global<T>.value) = (World.Current, value);
    }
}

public static class Global
{
    /// <summary>The instance, made on first use.</summary>
    public static T Of<T>() where T : class, new() => Global<T>.Value ?? (Global<T>.Value = new T());

    /// <summary>The component, put on a lasting object of its own on first use.</summary>
    public static T Lasting<T>(string name) where T : Component, new() =>
        Global<T>.Value ?? (Global<T>.Value = World.Current.Lasting.Add(new Node(name)).Add<T>());
}
