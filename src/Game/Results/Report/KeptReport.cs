namespace Tovik.Game;

/// <summary>
/// The last result in the save. It takes the place of the run's record and stays until it is accepted, so that no end of the
/// program loses it. The server pays the same text only once. What there is to celebrate stays until it was shown.
/// </summary>
public static class KeptReport
{
    public static bool Exists => AppData.Instance.runReport != "";

    private static RunNews News => AppData.Instance.runNews;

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

    /// <summary>The server has taken it, and the game has booked it.</summary>
    public static void Settle(Call result)
    {
        if (AppData.Instance.runReport != result.Text)
            return;
        var news = News;
        Forget();
        if (news.isWon || news.items.Count > 0)
            (news.isPaid, news.isBooked, AppData.Instance.runNews) = (true, true, news);
    }

    /// <summary>The page has shown what the run has brought.</summary>
    public static void ItemsSeen()
    {
        News.items = [];
        AppData.WriteSoon();
    }

    /// <summary>Takes up what an earlier start has not shown, and counts what it has not counted. True when there is a victory to celebrate.</summary>
    public static bool CatchUp()
    {
        var news = News;
        if (!news.isPaid)
            return false;
        if (news.isBooked)
            PlayerDataMgr.Instance.IsFirstPassChapter = news.isFirstPass;
        else
            Book(news);
        if (!HasSeen($"{UITipId.Award}"))
            WindowNodeControl.Instance!.KeepForHome(news.items);
        AppData.SaveData();
        return news.isWon;
    }

    public static bool HasSeen(string popup) => News.seen.Contains(popup);

    /// <summary>A popup was seen. With the last one the run is history.</summary>
    public static void See(string popup, bool isLast)
    {
        if (!News.isPaid)
            return;
        News.seen.Add(popup);
        if (isLast)
            AppData.Instance.runNews = new();
        AppData.WriteSoon();
    }

    /// <summary>Sends what an earlier start has left. Nothing is booked: only a new login can say what the account has after it.</summary>
    public static void Send(Action accepted, Action failed)
    {
        var (result, chests) = (new Call((Op)AppData.Instance.runOperation, AppData.Instance.runReport), AppData.Instance.runChests);
        Requests.Instance.Change(result, body =>
        {
            // Only the server knows what was in a season's boxes.
            if (result.Op == Op.SeasonResult)
                News.items = Claims.Listed(Wire.Read<ItemsReply>(body ?? "").items);
            // By the result before it the server tells whose chests they are.
            if (chests == "")
                Conclude();
            else
                new Call(Op.ResultBoxStageFight, chests).Ask(Conclude).Else(_ => failed());
        }).Else(_ => failed());

        void Conclude()
        {
            var news = News;
            Forget(result);
            (news.isPaid, AppData.Instance.runNews) = (true, news);
            AppData.SaveData();
            accepted();
        }
    }

    private static void Book(RunNews news)
    {
        news.isBooked = true;
        PlayerDataMgr.Instance.tobeSkillList.AddRange(news.skills);
        if (news.isFirstPass)
            PlayerDataMgr.Instance.OnFirstPass();
        ShopDataMgr.Instance.CalculatePiggBankAdd(news.minutes);
        if (news.isLost)
            RunResult.CountDefeat();
    }
}
