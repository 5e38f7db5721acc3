/*
 * Offers the questionnaire while the survey state is 0, and otherwise shows that it was used. The
 * click sends a request whose callback sets the state to 1 and opens the page in the browser.
 */
namespace Tovik.Game;

/// <summary>Invites the player to a questionnaire on the web, once.</summary>
public sealed class QuestionTip : Component
{
    public Node questionBtnGo = null!;
    public Node questionUsedGo = null!;

    public void Btn_OnQuestionClick() => ServerSystem.QuestionIntervest().Ask(() =>
    {
        PlayerDataMgr.Instance.SetQuestionSurveyState(1);
        World.Current.Browser.Open(CommonParam.QuestionURL);
    }).Then(this, Btn_OnCloseClick);

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.Question);

    protected override void OnEnable()
    {
        questionBtnGo.On = PlayerDataMgr.Instance.GetQuestionSurveyState == 0;
        questionUsedGo.On = !questionBtnGo.On;
    }
}
