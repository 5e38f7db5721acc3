/*
 * Parses a request's JSON into its keys and hands out typed values, either one parameter by its
 * name or a whole type at once. Understand turns a FormatException into a refusal, so malformed
 * input is not reported as a server fault.
 */
using System.Reflection;
using System.Text.Json;

namespace Tovik.Server;

/// <summary>What a request says. Whatever is missing or of the wrong form is refused as not understood.</summary>
internal readonly record struct Arguments(JsonElement Keys, int Event = 0)
{
    public static Arguments Parse(Op op, string json)
    {
        var keys = Understand(() => Wire.Read<JsonElement>(json.Length == 0 ? "{}" : json));
        // A result must be an array of exactly one report: its info becomes the keys and its event
        // helps to pick the rule. Anything else gives default, whose undefined Keys fail the next
        // check.
        var arguments = op != Op.Result ? new Arguments(keys)
            : Understand(() => Wire.Read<Report[]>(json)) is [{ } report] ? new Arguments(report.info, report.@event)
            : default;
        return arguments.Keys.ValueKind == JsonValueKind.Object ? arguments : throw new Refusal(Code.NotUnderstood);
    }

    public object All(Type type) => Read(Keys, type);

    /// <summary>
    /// A default stands in only for a missing key; a present one of the wrong form is still
    /// refused.
    /// </summary>
    public object? For(ParameterInfo parameter) =>
        Find(parameter.Name!, out var value) ? Read(value, parameter.ParameterType)
        : parameter.HasDefaultValue ? parameter.DefaultValue
        : throw new Refusal(Code.NotUnderstood);

    public static T Understand<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (FormatException)
        {
            throw new Refusal(Code.NotUnderstood);
        }
    }

    private bool Find(string key, out JsonElement value)
    {
        try
        {
            return Keys.TryGetProperty(key, out value);
        }
        catch (InvalidOperationException)
        {
            // Another key holds half a letter.
            throw new Refusal(Code.NotUnderstood);
        }
    }

    private static object Read(JsonElement value, Type type) => Understand(() => Wire.Read(value, type));

    private sealed record Report(int @event, JsonElement info);
}
