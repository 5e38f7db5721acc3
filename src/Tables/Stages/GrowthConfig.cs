namespace Tovik.Tables;

/// <summary>The strength that the waves are balanced for. Between two rows it grows evenly.</summary>
public sealed class GrowthConfig : KeyedConfig<GrowthInfo>
{
    public int PowerAt(int stage) => At(stage, row => row.Power);

    public int HpAt(int stage) => At(stage, row => row.Hp);

    private int At(int stage, Func<GrowthInfo, int> value)
    {
        var next = lists.FindIndex(row => row.Stage >= stage);
        if (next <= 0)
            return value(next < 0 ? lists[^1] : lists[0]);
        var (low, high) = (lists[next - 1], lists[next]);
        return (int)MathF.Round(float.Lerp(value(low), value(high), (float)(stage - low.Stage) / (high.Stage - low.Stage)));
    }
}
