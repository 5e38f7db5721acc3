namespace Tovik.Core;

/// <summary>Says which skin a part of a figure belongs to, and where it is worn.</summary>
public sealed class DressModeTab : Component
{
    public int m_DressId = 401101;
    public Enums.HeroDressType m_Type;
}
