using System.Globalization;

namespace Tovik.Core;

/// <summary>Reads what the device keeps. A damaged text is set aside and logged; then the last good copy counts, else nothing.</summary>
public static class Stored
{
    /// <param name="parse">Gives null, or throws, for a text that makes no sense.</param>
    public static T? Read<T>(string key, Func<string, T?> parse)
    {
        var storage = World.Current.Storage;
        // The system may have stopped between putting the old file aside and the new one in its place.
        if ((storage.Text(key) ?? storage.Earlier(key)) is not { } text)
            return default;
        if (Try(parse, text, out var why) is { } value)
            return value;
        storage.Set(key + "_damaged", text);
        Debugger.LogError($"{key} can't be read ({why}); it is kept as {key}_damaged");
        if (storage.Earlier(key) is { } earlier && Try(parse, earlier, out _) is { } before)
        {
            storage.Set(key, earlier);
            return before;
        }
        storage.Remove(key);
        return default;
    }

    public static int Number(string key, int otherwise = 0) =>
        Read<int?>(key, static text => int.Parse(text, CultureInfo.InvariantCulture)) ?? otherwise;

    private static T? Try<T>(Func<string, T?> parse, string text, out string why)
    {
        why = "it says nothing";
        try
        {
            return parse(text);
        }
        catch (Exception error) when (error is FormatException or OverflowException or System.Text.Json.JsonException)
        {
            why = error.Message;
            return default;
        }
    }
}
