/*
 * Calls the listeners of a delegate one by one, each in its own try, where a plain invocation
 * would end at the first exception. The overloads pack their arguments into one value and leave
 * the loop to Each.
 */
namespace Tovik.Runtime;

/// <summary>Tells an event to each of its listeners. One that fails is logged by its name and stops nobody.</summary>
public static class Raising
{
    public static void Raise(this Action? listeners) => Each(listeners, 0, static (listener, _) => listener());

    public static void Raise<T>(this Action<T>? listeners, T value) => Each(listeners, value, static (listener, value) => listener(value));

    public static void Raise<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second) =>
        Each(listeners, (first, second), static (listener, values) => listener(values.first, values.second));

    private static void Each<TListener, TValues>(TListener? listeners, TValues values, Action<TListener, TValues> tell) where TListener : Delegate
    {
        // A null delegate, which is an event without listeners, gives no round at all.
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                tell(listener, values);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(listener, error);
            }
        }
    }
}
