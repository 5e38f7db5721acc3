namespace Tovik.Core;

/// <summary>What shows itself once and is gone: the clip that moves it calls the end.</summary>
public sealed class Banner : Component
{
    public void End() => Node.Destroy();
}
