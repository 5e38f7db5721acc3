using Tovik.Server;

namespace Tovik.Samples;

internal sealed class MailSamples : FeatureSamples
{
    private const string Questionnaire = "https://example.com/";

    public override IEnumerable<Sample> All =>
    [
        new("MailScreen", Office),
        new("MailScreen-empty", () =>
        {
            MailDataMgr.Instance.mailList.Clear();
            UI.ShowDlg(UIDlgId.Mail);
        }),
        new("MailTipScreen", () => Letter(LetterKind.Gift)),
        new("MailTipScreen-video", () => Letter(LetterKind.ForVideo)),
        new("MailTipScreen-notice", () => Letter(LetterKind.Notice)),
        new("RedeemCodeScreen", () => UI.ShowTip(UITipId.RedeemCode)),
        new("QuestionScreen", () => Question(0)),
        new("QuestionScreen-done", () => Question(1)),
    ];

    /// <summary>A week old, so all of the first letters have come.</summary>
    private static void Office()
    {
        SampleAccount.Change(turn => turn.Of<RoleCard>().registered = turn.Now.AddDays(-7));
        UI.ShowDlg(UIDlgId.Mail);
    }

    private static void Letter(LetterKind kind)
    {
        Office();
        UI.ShowTip(UITipId.Mail, MailDataMgr.Instance.mailList.Find(mail => mail.mailsType == kind)!.id);
    }

    private static void Question(int state)
    {
        CommonParam.QuestionURL = Questionnaire;
        PlayerDataMgr.Instance.SetQuestionSurveyState(state);
        SampleMenu.Open();
        UI.ShowTip(UITipId.Question);
    }
}
