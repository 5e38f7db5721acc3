namespace Tovik.Core;

/// <summary>A plain object that wants a call every frame.</summary>
public interface IUpdate
{
    void Update();
}
