/*
 * Checks how the difficulty number moves and how the tuning file bounds it. Each test puts a
 * number into AppData or loads File into Role, calls one of the ChangeDifficult methods and reads
 * the result.
 */
namespace Tovik.Tests.Game.Profile;

public sealed class DifficultyTests : ProfileTest
{
    private static readonly TuningFile File = new(0, 0, 0, "", 0, "", 0, 2, 1, 0, 0.1f, 0.2f, 0.05f, 0.6f, 1.5f, StartPowerUp: 30);

    [Fact]
    public void Without_the_tuning_file_it_goes_on_from_the_save_and_changes_nothing()
    {
        // Without a file the step is 0.05 downwards, from 1.3 to 1.25, and the factor stays at 1.
        AppData.Instance.difficult_N = 1.3f;
        Role.ChangeDifficult_Defealt();
        Assert.Equal(1.25f, AppData.Instance.difficult_N, 4);
        Assert.Equal(1, Role.ReviseParams_X1());
    }

    /// <summary>
    /// The last two rows cross the limits. The lower one is tried first: a step down from 1.2 falls
    /// below 1.2 and is lifted back, while 1.4 stays above it and is cut to 1.
    /// </summary>
    [Theory]
    [InlineData(0.65f, 0.6f, 1.5f, 0.6f)]
    [InlineData(2f, 0.6f, 1.5f, 1.5f)]
    [InlineData(1.2f, 1.2f, 1f, 1.2f)]
    [InlineData(1.4f, 1.2f, 1f, 1f)]
    public void A_step_ends_within_the_limits(float before, float least, float most, float after)
    {
        AppData.Instance.difficult_N = before;
        Role.LoadingPositionData(File with { Limit_N_Min = least, Limit_N_Max = most });
        Role.ChangeDifficult_Defealt();
        Assert.Equal(after, Role.difficult_N);
    }

    [Fact]
    public void The_next_player_keeps_the_tuning_and_has_nothing_else_of_the_last_one()
    {
        AppData.ChangeRole("1");
        Role.LoadingPositionData(File);
        Heroes(Hero(401));
        Obtain(402, 1);
        Role.LockedSkillCollectRecord(5, 1);
        Role.ChangeDifficult_Pay();

        AppData.ChangeRole("2");
        Mirror.Drop();

        // 0.81 instead of the 1 given without a file shows that the tuning outlives the change of
        // role.
        Assert.Equal((0.81f, 30), (MathF.Round(Role.ReviseParams_X1(), 4), Role.Probality_StartPowerUp));
        Assert.Equal((false, false, 0), (Role.CheckAvatarRedPoint(), Role.CheckNewHeroSkinList(402), Role.tobeSkillList.Count));
    }
}
