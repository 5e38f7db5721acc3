/*
 * Shows the mail office, its letters, the redeem code tip and the questionnaire. The letters are
 * not written here: the account is changed so that they arrive, and the samples then pick one from
 * the client's mail list by its kind or its number of items. So the account has to be changed
 * first, the office opened next and the letter last.
 */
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
        new("MailTipScreen-pass", Pass),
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
        // Takes the first letter of this kind. If there is none, Find gives null and reading its
        // id throws.
        UI.ShowTip(UITipId.Mail, MailDataMgr.Instance.mailList.Find(mail => mail.mailsType == kind)!.id);
    }

    /// <summary>What a golden pass leaves to somebody who has taken nothing.</summary>
    private static void Pass()
    {
        SampleAccount.Change(turn =>
        {
            // Level 42 with boxes up to 40 leaves rewards unclaimed when End closes the run.
            var run = new PassRun { activityId = 701, level = 42, isGold = true, boxLevel = 40 };
            turn.Of<Passes>().runs = [run];
            turn.Of<Passes>().End(turn, run.index);
        });
        UI.ShowDlg(UIDlgId.Mail);
        // The pass's letter is known only by its size: the first with four items or more is taken.
        UI.ShowTip(UITipId.Mail, MailDataMgr.Instance.mailList.Find(mail => mail.items.Count > 3)!.id);
    }

    private static void Question(int state)
    {
        // Address and state are set before the tip opens; state 1 is the questionnaire already
        // done.
        CommonParam.QuestionURL = Questionnaire;
        PlayerDataMgr.Instance.SetQuestionSurveyState(state);
        SampleMenu.Open();
        UI.ShowTip(UITipId.Question);
    }
}
