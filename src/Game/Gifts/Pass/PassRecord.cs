namespace Tovik.Game;

/// <summary>How far the player is in a pass.</summary>
public sealed class PassRecord
{
    /// <summary>Names the run in requests.</summary>
    public int index;
    public int activityId;

    /// <summary>In universal time.</summary>
    public DateTime closeTime;
    public int lv;

    /// <summary>Points towards the next level.</summary>
    public int curExp;
    public bool isGoldPass;

    /// <summary>The level up to which each was claimed.</summary>
    public int freeRewardIndex;
    public int goldRewardIndex;
    public int boxRewardIndex;

    /// <summary>It runs. One that was never loaded doesn't.</summary>
    public bool IsOpen => closeTime > World.Current.Clock.Utc();
}
