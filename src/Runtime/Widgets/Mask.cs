using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Cuts off what its children show outside its rectangle.</summary>
public sealed class Mask : Component, IOwnNode
{
    protected internal override void OnEnable() => Area.Of(Node).Clips = true;

    protected internal override void OnDisable() => Area.Of(Node).Clips = false;
}
