namespace Tovik.Game;

/// <summary>What the platform does for the game: the account, videos, payments and the device. Features never go past it.</summary>
public sealed partial class SDKControl
{
    private const string ServerId = "001";
    private const int VibrationMilliseconds = 100;

    public static SDKControl Instance => Global.Of<SDKControl>();

    public void Vibration()
    {
        if (SoundManager.Instance.GetCurVibrateState())
            KorvexControl.Vibrate(VibrationMilliseconds);
    }

    public void RequestReview() => KorvexControl.Review();

    /// <summary>The player is in.</summary>
    public void LoadingTrigger()
    {
        var role = PlayerDataMgr.Instance;
        KorvexControl.Trigger("entersvr", ("reportType", "entersvr"), ("level", role.curChapterId), ("time", FireBaseTrigger.UnixNow),
            ("regTime", FireBaseTrigger.Unix(role.registerDate)), ("serverId", ServerId), ("roleId", role.roleId), ("nickName", role.roleRecord.name));
        Debugger.Log("事件上报....");
    }

    public void SetPlayerIconUrl(string? url)
    {
        if (url == null)
            return;
        AppData.Instance.playerIconUrl = url;
        AppData.SaveData();
    }
}
