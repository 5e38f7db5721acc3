namespace Tovik.Core;

/// <summary>A line that floats by itself.</summary>
public sealed class ShowTitleText : Component
{
    public Text hintText = null!;

    public void ShowTitleTextStr(string str) => hintText.text = str;
}
