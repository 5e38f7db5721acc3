namespace Tovik.Game;

/// <summary>A piece of equipment that the player may try in a run; state 0 until it was used.</summary>
public sealed class TryRecord
{
    public int equipmentId;
    public int state;
}
