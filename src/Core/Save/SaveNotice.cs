namespace Tovik.Core;

/// <summary>Tells the player for as long as his progress can't be written.</summary>
public sealed class SaveNotice : Component
{
    public Node line = null!;

    protected override void OnFrame() => line.On = World.Current.Storage.Failing;
}
