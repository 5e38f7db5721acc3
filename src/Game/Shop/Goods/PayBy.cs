namespace Tovik.Game;

/// <summary>The ways to pay for something.</summary>
public enum PayBy
{
    Nothing,
    Video,
    Items,
    Money,
}
