using Tovik.Runtime.Objects;

namespace Tovik.Runtime;

/// <summary>Where the game says what happened. The program and the tests listen.</summary>
public sealed class Log
{
    public event Action<bool, string>? Line;

    public void Info(string text) => Line?.Invoke(false, text);

    public void Error(string text) => Line?.Invoke(true, text);

    /// <summary>One part failed: it is named, and the rest goes on.</summary>
    public void Failure(object? who, Exception error) => Error($"{Name(who)}: {error}");

    private static string Name(object? who) => who switch
    {
        Component c => $"{c.GetType().Name} on {c.Node.Path}",
        Delegate d => $"{d.Method.DeclaringType?.Name}.{d.Method.Name}",
        string text => text,
        null => "?",
        _ => who.GetType().Name,
    };
}
