namespace Tovik.Runtime.Drawing;

/// <summary>Can be seen through together with all below it.</summary>
public interface IFaded
{
    float Alpha { get; set; }
}
