/*
 * Checks the price of opening a box early and the discount of the privilege, the latter with the
 * game's real tables from the content folder.
 */
namespace Tovik.Tests.Tables;

/// <summary>
/// Without a remaining time the whole lockTime is charged: 10800 / 720 = 15 steps.
/// </summary>
public sealed class TimeBoxPriceTests
{
    /// <summary>In units of what 12 minutes cost.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(719, 1)]
    [InlineData(720, 2)]
    [InlineData(180_000, 250)]
    [InlineData(null, 15)]
    public void A_box_costs_by_the_time_that_is_left(int? seconds, int steps) =>
        Assert.Equal(3 * steps, new PetBoxInfo { lockTime = 10_800, addSpeedPay = 3 }.PriceAtOnce(seconds));

    /// <summary>
    /// 13 * 0.8 = 10.4 is paid as 10.
    /// </summary>
    [Theory]
    [InlineData(13, 10)]
    [InlineData(25, 20)]
    public void The_privilege_takes_a_fifth_off(int full, int paid)
    {
        var tables = new ConfigTables();
        tables.Load(Project.Content);
        Assert.Equal((paid, full), (tables.Discounted(full, isPrivileged: true), tables.Discounted(full, isPrivileged: false)));
    }
}
