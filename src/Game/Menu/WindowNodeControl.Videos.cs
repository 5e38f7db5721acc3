namespace Tovik.Game;

// The one entry for rewarded videos.
public sealed partial class WindowNodeControl
{
    private readonly HashSet<AdLocation> owedVideos = [];

    /// <summary>A video was watched there that the server has not yet rewarded.</summary>
    public bool IsVideoOwed(AdLocation adPos) => owedVideos.Contains(adPos);

    /// <summary>All videos, as the server counts them for the achievements. Before it has told, none seems to be new.</summary>
    private static int Counted => !Loads.Instance.HasCome(Op.AchievementData) ? int.MaxValue
        : TaskDataMgr.Instance.GetAchievementRecord(TaskRoutes.Of(Enums.TaskOverAllType.Video).First(route => route.List == TaskList.Achievements).Number).curValue;

    /// <summary>
    /// Asks for what a video pays for. When the request fails the video still counts and the next press only asks again, unless
    /// just the answer was lost.
    /// </summary>
    /// <param name="paid">Rises with what the server has given for a video there, where it doesn't count the video itself.</param>
    public void AskAfterVideo(AdLocation adPos, Func<Request> ask, Func<int>? paid = null)
    {
        paid ??= () => Counted;
        if (IsVideoOwed(adPos))
            Claim();
        else
            ShowAd(adPos, Claim);

        void Claim()
        {
            var (before, logins) = (paid(), LoadingDataMgr.Instance.Logins);
            owedVideos.Add(adPos);
            ask().First(() => owedVideos.Remove(adPos), () =>
            {
                if (LoadingDataMgr.Instance.Logins != logins && paid() > before)
                    owedVideos.Remove(adPos);
            });
        }
    }

    /// <summary>Calls back once a video was watched to its end; at once for who owns the card that spares them.</summary>
    public void ShowAd(AdLocation adPos, Action? cb)
    {
        if (ShopDataMgr.Instance.IsActiveMothyCardSkill(ShopDataMgr.AdFreePerk))
            Earn(true);
        else
            SDKControl.Instance.ShowAd(adPos, Earn);

        void Earn(bool isWatched)
        {
            if (!isWatched)
                return;
            cb.Raise();
            AdSuccess(adPos);
        }
    }

    private static void AdSuccess(AdLocation adPos)
    {
        // The server counts the videos of all other places with the operation that they pay for.
        if (adPos is AdLocation.Revive or AdLocation.TovikRefresh or (>= AdLocation.AddSpeed and <= AdLocation.VipSorce)
            or (>= AdLocation.TryEquipment and <= AdLocation.InsidePowerUp))
            ServerSystem.VedioSuccessEscalation().Send(RoutineHost.Instance, resultCb: (_, flag) => Debugger.Log($"广告上报: {flag}"));
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.Video, 1);
    }
}
