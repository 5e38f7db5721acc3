/*
 * Finds the methods marked as operations by reflection, once, and runs the one that fits a
 * request's number and event. Run checks the right to use it, reads the arguments in the order of
 * the parameters and calls the method on the account's section, or on none if it is static.
 * Misread goes through the same reading without running the rule.
 */
using System.Collections.Frozen;
using System.Reflection;

namespace Tovik.Server;

/// <summary>The rule of one operation, found by its number.</summary>
internal sealed class Operation(MethodInfo method, OperationAttribute mark)
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so two methods marked with the same operation and
    /// event make the first use of this class fail.
    /// </summary>
    private static readonly FrozenDictionary<(Op, int), Operation> Rules = typeof(Operation).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly))
        .SelectMany(method => method.GetCustomAttributes<OperationAttribute>(), (method, mark) => ((mark.Op, mark.Event), new Operation(method, mark)))
        .ToDictionary()
        .ToFrozenDictionary();

    public static readonly FrozenSet<Op> Loads = typeof(Op).GetFields()
        .Where(field => field.IsDefined(typeof(LoadAttribute)))
        .Select(field => (Op)field.GetValue(null)!)
        .ToFrozenSet();

    /// <summary>
    /// The first parameter is skipped because it is the turn, which Run puts in front itself.
    /// </summary>
    private readonly (ParameterInfo Info, bool TakesAll)[] parameters =
        [.. method.GetParameters().Skip(1).Select(parameter => (parameter, parameter.IsDefined(typeof(AllArgumentsAttribute))))];

    private bool ForDevelopers => mark.ForDevelopers;

    public static Reply Run(Turn turn, Op op, Arguments arguments, bool isDeveloper)
    {
        // A load without a rule gets an empty reply; other operations without one are refused.
        if (!Rules.TryGetValue((op, arguments.Event), out var rule))
            return Loads.Contains(op) ? Reply.None : throw new Refusal(Code.NotOpenYet);
        turn.Need(isDeveloper || !rule.ForDevelopers, Code.NotOpenYet);
        return rule.Run(turn, arguments);
    }

    /// <summary>What its rule misses in a request or does not read; "" when it takes all of it, and null without a rule.</summary>
    public static string? Misread(Op op, string json)
    {
        var arguments = Arguments.Parse(op, json);
        if (!Rules.TryGetValue((op, arguments.Event), out var rule))
            return null;
        var keys = arguments.Keys.EnumerateObject().Select(key => key.Name).ToList();
        foreach (var (info, takesAll) in rule.parameters)
        {
            // The value is dropped; reading it makes a missing or malformed key throw a refusal.
            _ = takesAll ? arguments.All(info.ParameterType) : arguments.For(info);
            foreach (var name in takesAll ? info.ParameterType.GetMembers().Select(member => member.Name) : [info.Name!])
                keys.Remove(name);
        }
        return string.Join(", ", keys);
    }

    private Reply Run(Turn turn, Arguments arguments)
    {
        object?[] values = [turn, .. parameters.Select(parameter => parameter.TakesAll ? arguments.All(parameter.Info.ParameterType) : arguments.For(parameter.Info))];
        var section = method.IsStatic ? null : turn.Of(method.DeclaringType!);
        // Without this flag a Refusal would arrive wrapped in a TargetInvocationException, and
        // Realm.Guard would answer it as a server fault.
        return (Reply)method.Invoke(section, BindingFlags.DoNotWrapExceptions, null, values, null)!;
    }
}
