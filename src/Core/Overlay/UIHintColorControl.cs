namespace Tovik.Core;

/// <summary>Gives a text one of its colours.</summary>
public sealed class UIHintColorControl : Component
{
    public Text? hintText;
    public Color[] hintColors = [];

    public void SetColor(int id)
    {
        if (hintText != null)
            hintText.color = hintColors[id];
    }
}
