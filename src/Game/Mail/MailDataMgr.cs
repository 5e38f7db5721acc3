namespace Tovik.Game;

/// <summary>The player's letters, as last told.</summary>
public sealed class MailDataMgr
{
    public List<MailEntry> mailList = [];
    public Action? OnRefreshMailAction;

    public static MailDataMgr Instance => Mirror.Of<MailDataMgr>();

    /// <summary>The letters, in the language of the moment.</summary>
    public static Call List() => ServerSystem.GetRoleMailList(MailLanguages.CodeOf((int)LanguageMgr.Instance.languageId));

    public void LoadingData(MailsReply reply)
    {
        mailList = reply.mails;
        Changed();
    }

    public MailEntry? GetMailInfo(int id) => mailList.Find(mail => mail.id == id);

    /// <summary>Its reward was claimed, and the letter is gone.</summary>
    public void OpenMail(int id)
    {
        if (GetMailInfo(id) is { } mail)
            mailList.Remove(mail);
        Changed();
    }

    /// <summary>A reward waits in one of them.</summary>
    public bool CheckMailRedPoint()
    {
        foreach (var mail in mailList)
            if (mail.mailsType < LetterKind.Notice)
                return true;
        return false;
    }

    private void Changed()
    {
        OnRefreshMailAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
