namespace Tovik.Tables;

/// <summary>The common attributes of the pets.</summary>
public sealed class PetNormalAttConfig : KeyedConfig<PetNormalAttInfo>
{
    public PetNormalAttInfo? GetInfoByQua(int typeId) => Rows.FirstOrDefault(row => row.type == typeId);

    /// <summary>Draws a value for each of the first attributes.</summary>
    public List<(int paramT1, float paramT2)> RandomAttribute(int num, Enums.PetQuality qua, Func<float, float, float> draw)
    {
        var drawn = new List<(int, float)>();
        foreach (var row in lists.Take(num))
        {
            var value = row.GetClampList(qua) is [var low, var high, ..] ? draw(low, high) : 0;
            drawn.Add((row.type, value));
        }
        return drawn;
    }
}
