namespace Tovik.Tables;

/// <summary>The piggy banks, by what they are bought with.</summary>
public sealed class PiggyBankConfig : KeyedConfig<PiggyBankInfo>
{
    private const int FirstPayId = 401;
    private const int LastPayId = 499;

    public override PiggyBankInfo? GetInfo(int sId) => base.GetInfo(sId) ?? lists.FirstOrDefault();

    public int MaxPayId() => Keys.Append(FirstPayId).Max();

    public int MinPayId() => Keys.Append(LastPayId).Min();
}
