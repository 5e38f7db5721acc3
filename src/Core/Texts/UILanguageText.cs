namespace Tovik.Core;

/// <summary>Says the text of an id, in whatever language the player reads.</summary>
public sealed class UILanguageText : Component
{
    public int textId = 1010001;

    /// <summary>The text beside it when nothing else is said.</summary>
    public Text? showText;

    protected override void OnWake() => showText ??= Get<Text>();

    protected override void OnEnable() => RefreshText();

    public void SetTextId(int textId)
    {
        this.textId = textId;
        RefreshText();
    }

    /// <summary>The text itself follows later changes of the language.</summary>
    public void RefreshText() => showText?.Show(textId);
}
