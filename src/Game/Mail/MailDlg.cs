/*
 * Lays out the letters of MailDataMgr as a wall of holes, and redraws it whenever the list changes
 * while the dialog is enabled.
 */
namespace Tovik.Game;

/// <summary>The post office: each letter in its pigeonhole.</summary>
public sealed class MailDlg : Component
{
    private const int Columns = 3;

    /// <summary>So many holes fill the wall, with letters or without.</summary>
    private const int Holes = 9;

    public Template itemGo = null!;
    public Node groupTrans = null!;
    public Node emptyGo = null!;
    public ScrollView scroll = null!;

    private readonly List<UIMailItem> itemList = [];

    private static MailDataMgr Mails => MailDataMgr.Instance;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.Mail);

    protected override void OnEnable()
    {
        Mails.OnRefreshMailAction += Refresh;
        Refresh();
        scroll.Value = 0;
    }

    protected override void OnDisable() => Mails.OnRefreshMailAction -= Refresh;

    private void Refresh()
    {
        var letters = Mails.mailList;
        emptyGo.On = letters.Count == 0;
        // Rounded up to whole rows: 10 letters give (10 + 2) / 3 * 3 = 12 holes, while 7 letters
        // or none give 9.
        var holes = Math.Max(Holes, (letters.Count + Columns - 1) / Columns * Columns);
        while (itemList.Count < holes)
            itemList.Add(itemGo.Make(groupTrans).Get<UIMailItem>()!);
        // Holes beyond the wall are hidden and kept for later. Past the last letter InitData gets
        // null and shows an empty hole.
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.On = i < holes;
            itemList[i].InitData(letters.ElementAtOrDefault(i));
        }
    }
}
