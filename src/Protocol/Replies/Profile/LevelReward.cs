namespace Tovik.Protocol;

/// <summary>An item of a level-up.</summary>
public sealed record LevelReward(int f_itemid, int num);
