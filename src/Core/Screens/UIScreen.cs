namespace Tovik.Core;

/// <summary>The script of a dialog or tip that is opened with an argument of this type. It comes after the screen was enabled.</summary>
public abstract class UIScreen<T> : Component, IArgumentTaker
{
    private T? shown;

    /// <summary>Closes the screen, with its animation if it has one.</summary>
    public void Hide() => Get<AbstractUIPopup>()!.Hide();

    /// <summary>For what a late answer does to the screen: nothing, if by then it shows something else than now.</summary>
    protected Action IfSame(Action act)
    {
        var asked = shown;
        return () =>
        {
            if (EqualityComparer<T>.Default.Equals(asked, shown))
                act();
        };
    }

    protected abstract void SetParams(T argument);

    /// <summary>It was opened without an argument.</summary>
    protected virtual void SetNoParams() { }

    void IArgumentTaker.Take(Params? p)
    {
        if (p?.Value is not { } value)
            SetNoParams();
        else if (value is T argument)
            SetParams(shown = argument);
        else
            Debugger.LogError($"{GetType().Name} takes {NameOf(typeof(T))} but was given {NameOf(value.GetType())}");
    }

    private static string NameOf(Type type) => type.IsGenericType
        ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(NameOf))}>"
        : type.Name;
}
