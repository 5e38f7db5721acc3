namespace Tovik.Game;

// The way of every request, and the one place that tells the player of a failure.
public sealed partial class ServerSystem
{
    private const int NoConnectionText = 9010046;
    [Series(Code.ServerFault - Code.NotUnderstood + 1)] private const int FirstRefusalText = 9010076;

    /// <summary>Dozens of requests can fail together: equal messages within so many seconds are shown once.</summary>
    private const float Echo = 0.5f;

    private readonly Dictionary<string, double> shownAt = [];

    /// <summary>Sends a call with the present session. The body is told first, then the outcome, and then the player hears of a failure.</summary>
    internal IEnumerator<Wait> PostRequest(Call call, Action<string>? cb, Action<Outcome>? resultCb)
    {
        string url, session;
        Outcome outcome;
        do
        {
            url = $"{(call.Op == Op.Game_Register ? urlPort_Short_LogIn : urlPort_Short)}/{(int)call.Op}";
            session = call.Op is Op.Game_Init or Op.Game_Register ? "" : m_Session;
            var cipher = Settings.Cipher;
            var request = Http.Begin(url, Http.Json(Wire.Write(new Envelope((int)call.Op, session, cipher.AesEncrypt(call.Text)))));
            yield return Wait.Until(request);
            outcome = Outcome.Of(request, cipher);
        }
        // The game has logged in anew since it was sent. What is refused was not done, so it is asked for again.
        while (outcome.Refusal == Code.SessionUnknown && session != "" && session != m_Session);

        if (outcome.Flag == Outcome.Failed)
            Debugger.LogError($"{outcome.Text}-=--=-{url}");
        if (outcome.Body is { } body)
            cb.Raise(body);
        resultCb.Raise(outcome);
        if (outcome.Flag == Outcome.Failed && !call.IsQuiet && call.Op is not (Op.UpdatePing or Op.SubmitStoryRecord or Op.SendGuideData))
            SayNoAnswer();
        if (outcome.Refusal is not { } code)
            yield break;
        var isTold = code == Code.SessionUnknown && session != "" && UIMgr.Instance != null;
        if (isTold && !Requests.Instance.IsLoggingIn)
            UIMgr.Instance!.ShowTip(UITipId.ReLogIn);
        if (code == Code.Silent)
            Debugger.Log($"{(int)code}---{outcome.Message}");
        else if (call.Op is not (Op.RepairOrder or Op.RedeemCode))
            Refused(code, $"{outcome.Text}-=--=-{url}", isTold || call.IsQuiet);
    }

    /// <summary>None came, or none that can be read.</summary>
    internal void SayNoAnswer() => Show(NoConnectionText, 0);

    /// <param name="isTold">A screen of its own says it, or nobody needs to hear of it.</param>
    private void Refused(Code code, string line, bool isTold)
    {
        if (!isTold)
            Show(FirstRefusalText + (code - Code.NotUnderstood), (int)code);
        Debugger.LogError(line);
        if (AppData.Instance.errorCodeList.Contains((int)code))
            return;
        AppData.Instance.errorCodeList.Add((int)code);
        TAStatisticsControl.Instance.DoStatistics_ErrorCode($"{(int)code}");
    }

    private void Show(int textId, int code)
    {
        if (UIDynamicEffectMgr.Instance is not { } overlay)
            return;
        var message = LanguageMgr.Format(textId, code);
        var now = World.Current.Clock.RealNow;
        if (shownAt.TryGetValue(message, out var last) && now - last < Echo)
            return;
        shownAt[message] = now;
        overlay.ShowCommonTipsEffect_Other(null, message);
    }
}
