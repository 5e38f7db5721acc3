namespace Tovik.Game;

/// <summary>Hands each part of a login to its manager. The reply was read whole before, so no profile is left half old and half new.</summary>
public sealed class LoadingDataMgr
{
    public static LoadingDataMgr Instance => Global.Of<LoadingDataMgr>();

    /// <summary>How often the managers were filled.</summary>
    public int Logins { get; private set; }

    /// <summary>When they were filled last, by the device's clock.</summary>
    public DateTime LastLogin { get; private set; }

    /// <summary>The login of a start: nothing stays of whoever played before, neither his save nor his managers.</summary>
    public void Begin(LoginReply login)
    {
        AppData.ChangeRole(login.id);
        Mirror.Drop();
        Tuning.Instance.HandOut();
        LogIn(login);
        PlayerDataMgr.Instance.SelectChapter(PlayerDataMgr.Instance.curChapterId);
    }

    /// <summary>A new session and a fresh mirror for the game that is running.</summary>
    /// <param name="isQuiet">For a game that only comes back: the player is not told when no answer comes.</param>
    public Request LogInAgain(bool isQuiet = false)
    {
        var login = ServerSystem.Game_Register(SDKControl.Instance.AdVideoID());
        return isQuiet ? login.Quietly().Ask(Renew) : login.Ask(ReLogInAndSocket);
    }

    /// <summary>Fills the managers in place, so that open screens keep listening to them.</summary>
    public void LogIn(LoginReply login)
    {
        Logins++;
        LastLogin = World.Current.Clock.Utc();
        ShopDataMgr.Instance.M_ContinueTimes = 0;
        CurrencyMgr.Instance.LoadingData(login);
        PlayerDataMgr.Instance.LoadingData(login);
        PowMgr.Instance.LoadingData(login);
        EquipmentDataMgr.Instance.LoadingData(login);
        SevenDayDataMgr.Instance.LoadingTaskRemainTime(login.day7TaskRemainTime, 0);
        NoviceGuideDataMgr.Instance.LoadingServerData(login.newUserGuide);
        TaskDataMgr.Instance.LoadingSignInData(login.dayNum, login.state == 1);
        ServerSystem.Instance.SetServerUrl(login.session, login.httpServer, login.socketServer);
        SocketClient.Instance.SetServerUrl(login.session, login.socketServer);
        ConfigAssetsMgr.Instance.SetAssetsGroupVersion(login.serverGroup.ToUpperInvariant());
        BoxStageDataMgr.Instance.LoadingBoxData(login.boxStage);
        SurpriseBoxDataMgr.Instance.LoadingStageData(login.boxActivityStart, login.boxActivityEnd, login.openReward);
        ShopDataMgr.Instance.LoadingFirstRechargeData(login.firstRechargeState);
        ModuleDataMgr.Instance.LoadingData(login.moduleIdList);
        MiniGames2048DataMgr.Instance.miniGameSkillItemList.Clear();
        MiniGames2048DataMgr.Instance.LoadingSkillItemData(Balances(ItemKind.BoardSkill));
        ShopDataMgr.Instance.activitySecore = Held(ItemKind.ActivityScore);
        RaffleDataMgr.Instance.newRafRecord.ticketNum = Held(ItemKind.RaffleTicket);
        AltarDataMgr.Instance.LoadingAltarLv(login.altarLevel);

        IEnumerable<Item> Balances(ItemKind kind) => login.itemList.Where(item => Items.KindOf(item.id) == kind);

        int Held(ItemKind kind) => Balances(kind).Sum(item => item.num);
    }

    /// <summary>Nobody has played elsewhere, so the game knows best what it has announced: the server may have missed that.</summary>
    private void Renew(LoginReply login)
    {
        var (guide, announced) = (NoviceGuideDataMgr.Instance, NoviceGuideDataMgr.Instance.Progress);
        ReLogInAndSocket(login);
        if (guide.Progress == announced || NoviceGuideDataMgr.Instance != guide)
            return;
        guide.LoadingServerData(announced);
        guide.SendGuideData();
    }

    private void ReLogInAndSocket(LoginReply login)
    {
        // The server has lost the account and made another: nothing on the screens belongs to that one.
        if (login.id != AppData.Instance.roleID)
        {
            World.Current.Load("Loading");
            return;
        }
        LogIn(login);
        WindowNodeControl.Instance?.LoadAgain();
        SocketClientControl.Instance.ReConnectSocket();
    }
}
