namespace Tovik.Tables;

/// <summary>The levels within a run.</summary>
public sealed class PlayerConfig : KeyedConfig<PlayerInfo>
{
    /// <summary>A run may outlast the table: beyond its end every level costs what the last row says.</summary>
    public PlayerInfo GetPlayerInfo(int level) => this[Math.Min(level, KeyCount)];

    public int GetLevelMax() => KeyCount;
}
