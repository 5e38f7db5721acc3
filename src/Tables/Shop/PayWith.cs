namespace Tovik.Tables;

/// <summary>The type of an order.</summary>
public enum PayWith
{
    Money,
    Tokens,
}
