namespace Tovik.Core;

/// <summary>A dialog, known by its id.</summary>
public sealed class NewUIDlg : AbstractUIPopup
{
    public UIDlgId dlg;
}
