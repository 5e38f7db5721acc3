namespace Tovik.Tables;

/// <summary>The levels of the pets. A row is the price of reaching its level.</summary>
public sealed class PetLevelConfig : KeyedConfig<PetLevelInfo>
{
    /// <summary>The shards that a pet of this level has cost.</summary>
    public int Spent(int level)
    {
        var shards = 0;
        for (var reached = 2; reached <= level; reached++)
            shards += this[reached].pieceValue;
        return shards;
    }
}
