namespace Tovik.Game;

/// <summary>
/// Holds every manager that mirrors the account, so that one call drops them all and no player sees what the last one had.
/// A manager that has registered itself somewhere is <see cref="IDisposable"/>.
/// </summary>
public sealed class Mirror
{
    private readonly List<Action> drops = [];

    /// <summary>The manager of the present account, made on first use.</summary>
    public static T Of<T>() where T : class, new() => Global<T>.Value ?? Make<T>();

    /// <summary>Every manager that implements an interface, so that whoever tells them needs no list.</summary>
    public static IEnumerable<T> All<T>() where T : class => Kind<T>.Managers.Select(manager => manager());

    /// <summary>Forgets them all; whoever asks next gets a new one.</summary>
    public static void Drop()
    {
        var drops = Global.Of<Mirror>().drops;
        Global<Mirror>.Value = null;
        foreach (var drop in drops)
            drop();
    }

    private static T Make<T>() where T : class, new()
    {
        var manager = Global.Of<T>();
        Global.Of<Mirror>().drops.Add(() =>
        {
            (manager as IDisposable)?.Dispose();
            Global<T>.Value = null;
        });
        return manager;
    }

    private static class Kind<T> where T : class
    {
        public static readonly Func<T>[] Managers = [.. typeof(Mirror).Assembly.GetTypes().Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => typeof(Mirror).GetMethod(nameof(Of))!.MakeGenericMethod(type).CreateDelegate<Func<T>>())];
    }
}
