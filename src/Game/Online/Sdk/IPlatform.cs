namespace Tovik.Game;

/// <summary>The other side of the bridge. What isn't returned at once comes later through <see cref="KorvexControl.OnResponse"/>.</summary>
public interface IPlatform
{
    /// <summary>The desktop, unless another one was put into the world.</summary>
    static IPlatform Current => Global<IPlatform>.Value ??= new DesktopPlatform();

    /// <summary>Arguments are texts and numbers; a record travels as JSON text.</summary>
    object? Call(string sdkClass, string method, params object[] arguments);
}
