namespace Tovik.Game;

/// <summary>A time box that was opened, and what was in it.</summary>
public sealed record OpenBoxInfo(int boxId, List<PropItem> propList)
{
    /// <summary>Lets it burst open. All of it is booked already.</summary>
    public static void Show(int boxId, List<PropItem> won) => UIMgr.Instance.ShowDlg(UIDlgId.OpenTimeBox, new OpenBoxInfo(boxId, won));
}
