namespace Tovik.Game;

/// <summary>A feature button. What it is shown for and what it opens stands in <see cref="FeatureButton"/>.</summary>
public sealed class UIButtonStorageItem : Component
{
    private const float NameSize = 31;

    public PanelButtonType m_BtnType;
    public Image iconImage = null!;
    public Text nameText = null!;
    public UIMarker marker = null!;

    /// <summary>Its feature is there and open to the player.</summary>
    public bool isShowButton { get; private set; }

    /// <summary>Overrules the account, so that any number of buttons can be looked at.</summary>
    public bool? Forced { get; set; }

    public void CheckButton() => isShowButton = Forced ?? FeatureButton.Of(m_BtnType).IsShown;

    public bool CheckRedPoint() => isShowButton && marker.IsLit;

    /// <summary>In a group that has shrunk, its name shrinks less than it does.</summary>
    public void KeepReadable(float scale) => nameText.size = MathF.Round(NameSize / MathF.Sqrt(scale));

    public void Btn_OnClick()
    {
        var rules = FeatureButton.Of(m_BtnType);
        if (!rules.LeadsTo.Exists)
            return;
        if (rules.Open is { } open)
            open(Node);
        else
            rules.LeadsTo.Open();
        if (rules.Tracked is { } name)
            TAStatisticsControl.Instance.DoStatistics_WindowOrButtonClick(name);
    }
}
