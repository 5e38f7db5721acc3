/*
 * Turns a call written as text into an Action by reflection. TryFind splits the text and climbs
 * from the node through its parents, Named lists a node's candidates, and TryBind takes the first
 * whose parameters fit. The argument is read while binding, so later calls of the Action pass the
 * same value.
 */
using System.Reflection;
using Tovik.Runtime.Content;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Finds the methods that content names, such as "Btn_OnCloseClick" or "Btn_OnTabClick(2)".</summary>
public static class Handlers
{
    /// <summary>
    /// Private methods count too, though reflection leaves out those that are private to a base
    /// class.
    /// </summary>
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The call to the nearest component, at the object or around it, that has the method.</summary>
    public static Action Find(Node at, string call) =>
        TryFind(at, call, out var found) ? found : throw new MissingMethodException($"No component at or around {at.Path} has \"{call}\"");

    public static bool TryFind(Node at, string call, out Action found)
    {
        var open = call.IndexOf('(');
        var name = open < 0 ? call : call[..open];
        // Without a bracket this is null, while "Name()" gives an empty text and so doesn't match
        // a method without parameters.
        var text = open < 0 ? null : call[(open + 1)..].TrimEnd(')');
        for (var node = at; node != null; node = node.Parent)
            foreach (var (component, method) in Named(node, name))
                if (TryBind(component, method, at, text, out found))
                    return true;
        found = static () => { };
        return false;
    }

    /// <summary>Inherited methods come last: every screen inherits a plain way to close, and its script may have a better one.</summary>
    private static IEnumerable<(Component Component, MethodInfo Method)> Named(Node node, string name) => node.Components
        .SelectMany(component => component.GetType().GetMethods(Any).Where(method => method.Name == name).Select(method => (Component: component, Method: method)))
        .OrderBy(found => found.Method.DeclaringType != found.Component.GetType());

    private static bool TryBind(Component component, MethodInfo method, Node at, string? text, out Action call)
    {
        call = static () => { };
        var wants = method.GetParameters();
        if (wants.Length == 0 && text == null)
        {
            // An Action can bind directly just to a void method; otherwise the result is dropped.
            // The flag lets exceptions through unwrapped.
            call = method.ReturnType == typeof(void)
                ? method.CreateDelegate<Action>(component)
                : () => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, null, null);
            return true;
        }
        if (wants.Length != 1 || text == null)
            return false;
        // If nothing is picked for "this", the word itself is read like other text.
        var value = text == "this" ? Values.Pick(wants[0].ParameterType, at) : null;
        if (value == null && !Values.TryRead(wants[0].ParameterType, text, out value, out _))
            return false;
        call = () => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, [value], null);
        return true;
    }
}
