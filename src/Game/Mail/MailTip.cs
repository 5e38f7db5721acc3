/*
 * Opens one letter and lays it out by its kind: a notice has more room for words and no enclosure,
 * a gift has a claim button, and the third kind a button for a video. Both buttons end in Call,
 * the second by way of AskAfterVideo. Call claims the enclosure, and its callback takes the letter
 * out of MailDataMgr, which tells its listeners.
 */
namespace Tovik.Game;

/// <summary>An open letter, and what is enclosed.</summary>
public sealed class MailTip : UIScreen<int>
{
    private const float SealTime = 0.25f;

    /// <summary>The height that the words have above a reward, and without one.</summary>
    private const float ShortText = 400;
    private const float LongText = 740;
    private const int FewItems = 3;
    private const int ClaimText = 9504006;
    private const int WatchText = 9504003;

    public Text nameText = null!;
    public Text desText = null!;
    public ScrollView scroll = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Node getBtnGo = null!;
    public Node adBtnGo = null!;
    public Text adText = null!;
    public Node sealGo = null!;

    private int m_Id;

    public void Btn_OnGetClick() => Call();

    public void Btn_OnAdClick() => WindowNodeControl.Instance!.AskAfterVideo(AdLocation.MailGet, Call);

    public void Btn_OnCloseClick()
    {
        Hide();
        WindowNodeControl.Instance?.RefreshState([6]);
    }

    protected override void SetParams(int id)
    {
        m_Id = id;
        // A claimed letter is no longer in the list, so its id finds nothing and the tip closes.
        if (MailDataMgr.Instance.GetMailInfo(id) is not { } mail)
        {
            Hide();
            return;
        }
        var items = Claims.Listed(mail.items);
        (nameText.text, desText.text) = (mail.title, mail.content.Replace("\\n", "\n"));
        // A notice hides the enclosure, and the words take over that height.
        scroll.Node.Area!.Size = new(scroll.Node.Area.Size.X, mail.mailsType == LetterKind.Notice ? LongText : ShortText);
        scroll.Value = 0;
        (groupTrans.On, getBtnGo.On, adBtnGo.On) = (mail.mailsType != LetterKind.Notice, mail.mailsType == LetterKind.Gift, mail.mailsType == LetterKind.ForVideo);
        ShowEnclosed(items);
        if (adBtnGo.On)
        {
            // The button reads as a claim when a video is already owed. Without a
            // WindowNodeControl the comparison with true fails, and it invites to watch.
            adText.Show(WindowNodeControl.Instance?.IsVideoOwed(AdLocation.MailGet) == true ? ClaimText : WatchText);
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.MailGet);
        }
        BreakSeal(items.Count > 0);
    }

    private Request Call()
    {
        // Kept apart from m_Id, which changes if another letter is shown before the answer comes.
        // The callback must remove the letter that was claimed, while the Else branch redraws the
        // one shown by then.
        var id = m_Id;
        return Claims.Take(this, ServerSystem.ReadRoleMail(id), "MailGet", _ => MailDataMgr.Instance.OpenMail(id), IfSame(Btn_OnCloseClick)).Else(this, () => SetParams(m_Id));
    }

    /// <summary>All that a pass has left fits into the envelope too, in two rows.</summary>
    private void ShowEnclosed(List<PropItem> items)
    {
        // Three items get cells of 190, four or more get cells of 100.
        var (size, gap) = items.Count <= FewItems ? (190, 26) : (100, 10);
        var grid = groupTrans.Get<Grid>()!;
        (grid.cell, grid.spacing) = (new(size), new(gap));
        itemGo.Fill(groupTrans, items.ConvertAll(item => new AwardClassInfo { itemId = item.itemId, number = item.number }), size);
    }

    private void BreakSeal(bool isSealed)
    {
        sealGo.On = isSealed;
        if (!isSealed)
            return;
        SoundSys.Instance?.PlaySoundByType(SoundType.SealBreak);
        // The seal must be large before the motion starts, as it shrinks from 1.7 to its natural
        // size.
        sealGo.Scale = new(1.7f);
        sealGo.Motion().Real().ScaleTo(1, SealTime).Ease(Ease.OutBack);
    }
}
