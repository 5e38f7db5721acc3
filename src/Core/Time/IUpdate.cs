namespace Tovik.Game.Core;

/// <summary>A plain object that wants a call every frame.</summary>
public interface IUpdate
{
    void Update();
}
