namespace Tovik.Core;

/// <summary>What fills a banner of the overlay with the thing of an id.</summary>
public interface IBanner
{
    void InitData(int id);
}
