namespace Tovik.Game;

/// <summary>A tab's page that has pages of its own, to which the menu can lead.</summary>
public interface IPaged
{
    void SelectPage(int page);
}
