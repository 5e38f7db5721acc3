namespace Tovik.Core;

/// <summary>A banner with one line.</summary>
public sealed class ShowHint : Component
{
    public Text hintText = null!;

    public void ShowText(string str) => hintText.text = str;
}
