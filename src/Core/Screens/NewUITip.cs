namespace Tovik.Core;

/// <summary>A tip, known by its id.</summary>
public sealed class NewUITip : AbstractUIPopup
{
    public UITipId tip;
}
