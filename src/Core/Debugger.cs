/*
 * Passes messages to the current world's log while a switch kept in Global is on; it starts on.
 */
namespace Tovik.Core;

/// <summary>The one door for log lines, with its switch.</summary>
public sealed class Debugger
{
    private bool on = true;

    public static bool isDebug
    {
        get => Global.Of<Debugger>().on;
        set => Global.Of<Debugger>().on = value;
    }

    public static void Log(object message)
    {
        if (isDebug)
            World.Current.Log.Info($"{message}");
    }

    public static void LogError(object message)
    {
        // The switch silences errors too, not just information.
        if (isDebug)
            World.Current.Log.Error($"{message}");
    }
}
