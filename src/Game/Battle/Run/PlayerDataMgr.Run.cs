namespace Tovik.Game;

// What the profile holds for a run.
public sealed partial class PlayerDataMgr
{
    /// <summary>How many power-ups he has taken.</summary>
    public int insidePowerUpTimes;

    /// <summary>How far videos are offered in a run: above 1 the reroll, from 3 on the grade-up.</summary>
    public int insideVedioLayerId;

    /// <summary>True: the stick is ignored, because the camera tells something.</summary>
    public Action<bool>? OnControlJoyStickAction;

    public static float playerBaseSpeed => Tables.GetCommonParam().playerBaseData is { Count: > 2 } data ? data[2] : 30;

    public int GetInsidePowerUpTimes => insidePowerUpTimes;
    public int GetInsideVedioLayerId => insideVedioLayerId;

    public void LoadingTemporaryData(PowerUpReply data) => InsidePowerUpVideo(data.times);

    public void InsidePowerUpVideo(int num) => insidePowerUpTimes = num;

    public void LoadingInsideVedioLayerIdData(int id) => insideVedioLayerId = id;
}
