using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Motion;

/// <summary>Everything that is moving by itself in a world.</summary>
public sealed class Motions
{
    /// <summary>Ends all motions of an object where they are.</summary>
    public void Stop(Node target) => _ = target;

    internal void Frame(Clock clock) => _ = clock;
}
