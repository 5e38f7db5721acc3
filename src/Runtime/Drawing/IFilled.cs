namespace Tovik.Runtime.Drawing;

/// <summary>Can be shown in part, such as a bar.</summary>
public interface IFilled
{
    float Fill { get; set; }
}
