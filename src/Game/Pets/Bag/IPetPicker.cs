namespace Tovik.Game;

/// <summary>A screen with a list of pets to pick from.</summary>
public interface IPetPicker
{
    void Pick(int onlyId);
}
