namespace Tovik.Game;

/// <summary>Attack or HP: both are summed up in the same way, each from its own kinds of things.</summary>
/// <param name="HeroPercent">Perks of heroes that count by their id, whatever their type.</param>
internal sealed record Strength(
    Enums.PlayerAttributeType Talents, Enums.RuneType Runes,
    Enums.EntryType Flat, Enums.EntryType Percent, Enums.EntryType MixedPercent, int[] HeroPercent, int[] HeroFlat)
{
    public static readonly Strength Power = new(
        Enums.PlayerAttributeType.Power, Enums.RuneType.Power,
        Enums.EntryType.AddPowerNum, Enums.EntryType.AddPower, Enums.EntryType.AddPower_Mix, [7511], [7515, 7543, 7552]);

    public static readonly Strength Hp = new(
        Enums.PlayerAttributeType.Hp, Enums.RuneType.Hp,
        Enums.EntryType.AddHpNum, Enums.EntryType.AddHp, Enums.EntryType.AddHp_Mix, [7512, 7541], [7514, 7544]);

    public bool IsPower => Talents == Enums.PlayerAttributeType.Power;
}
