/*
 * Shows one letter, or an empty hole for null, and opens the letter's tip by its id when clicked.
 */
namespace Tovik.Game;

/// <summary>A pigeonhole, with a letter or without.</summary>
public sealed class UIMailItem : Component
{
    private const int DaysText = 1014016;

    public Node letterGo = null!;
    public Text titleText = null!;
    public Text expireText = null!;

    /// <summary>A sealed letter encloses something.</summary>
    public Node giftGo = null!;
    public Node normalGo = null!;
    public Node videoGo = null!;

    private int m_ID;

    public void InitData(MailEntry? mail)
    {
        // An empty hole loses its button as well, because m_ID may still hold the id of the letter
        // that was here before.
        letterGo.On = Get<Button>()!.usable = mail != null;
        if (mail == null)
            return;
        m_ID = mail.id;
        (titleText.text, expireText.text) = (mail.title, LanguageMgr.Format(DaysText, mail.expired));
        (giftGo.On, normalGo.On, videoGo.On) = (mail.items.Count > 0, mail.items.Count == 0, mail.mailsType == LetterKind.ForVideo);
    }

    public void Btn_OnClick() => UIMgr.Instance.ShowTip(UITipId.Mail, m_ID);
}
