namespace Tovik.Game;

/// <summary>
/// The last result in the save. It takes the place of the run's record and stays until it is accepted, so that no end of the
/// program loses it. The server pays the same text only once.
/// </summary>
public static class KeptReport
{
    public static bool Exists => AppData.Instance.runReport != "";

    public static void Keep(Call result, Call? chests, RunNews news)
    {
        AppData.Instance.runOperation = (int)result.Op;
        AppData.Instance.runReport = result.Text;
        AppData.Instance.runChests = chests?.Text ?? "";
        AppData.Instance.runNews = news;
        GameInsideData.Instance.ClearGameInsideData();
        AppData.WriteSoon();
    }

    /// <summary>Leaves the report of a later run alone.</summary>
    public static void Forget(Call result)
    {
        if (AppData.Instance.runReport == result.Text)
            Forget();
    }

    public static void Forget()
    {
        AppData.Instance.runReport = AppData.Instance.runChests = "";
        AppData.Instance.runNews = new();
        AppData.SaveData();
    }

    /// <summary>Takes up what a result has brought that was paid at this start. True when there is a victory to celebrate.</summary>
    public static bool CatchUp()
    {
        var news = AppData.Instance.runNews;
        if (!news.isPaid)
            return false;
        AppData.Instance.runNews = new();
        PlayerDataMgr.Instance.tobeSkillList.AddRange(news.skills);
        if (news.isFirstPass)
            PlayerDataMgr.Instance.OnFirstPass();
        AppData.SaveData();
        return news.isWon;
    }

    /// <summary>Sends what an earlier start has left. Nothing is booked: only a new login can say what the account has after it.</summary>
    public static void Send(Action accepted, Action failed)
    {
        var (result, chests) = (new Call((Op)AppData.Instance.runOperation, AppData.Instance.runReport), AppData.Instance.runChests);
        if (chests == "")
            SendResult();
        else
            new Call(Op.ResultBoxStageFight, chests).Ask(SendResult).Else(_ => failed());

        void SendResult() => result.Ask(() =>
        {
            var news = AppData.Instance.runNews;
            Forget(result);
            (news.isPaid, AppData.Instance.runNews) = (true, news);
            AppData.SaveData();
            accepted();
        }).Else(_ => failed());
    }
}
