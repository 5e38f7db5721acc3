namespace Tovik.Runtime.Drawing;

/// <summary>Has a colour that motions and clips can change.</summary>
public interface ITinted
{
    Color Tint { get; set; }
}
