/*
 * Holds the rewards of one sign-in day, keyed by id and read by column position.
 */
namespace Tovik.Tables;

/// <summary>The reward of a sign-in day.</summary>
public sealed record SignInInfo : IKeyedRow<SignInInfo>
{
    public int id;
    public List<AwardClassInfo> awardList = [];

    public int Key => id;

    public static SignInInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        awardList = c.Groups<AwardClassInfo>(1),
    };
}
