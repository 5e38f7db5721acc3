using Tovik.Runtime.Device;

namespace Tovik.Runtime.Widgets;

/// <summary>Brings the finger to the widgets under it.</summary>
public sealed class Pointer
{
    internal void Frame(Input input) => _ = input;
}
