/*
 * Checks level, talents, avatars, names and module rewards of a profile without a scene. Most
 * tests load a made-up reply, call a method of the manager and read its state back.
 */
namespace Tovik.Tests.Game.Profile;

public sealed class RoleTests : ProfileTest
{
    [Fact]
    public void A_level_is_gained_whatever_the_save_says_of_the_last_one()
    {
        // A time in the format of another culture must not block the level. LevelUp then
        // overwrites it with one that TryParseTime can read.
        AppData.Instance.roleLevelUpTime = "26.12.2026 下午 4:00";
        Obtain(7, 30);
        Assert.True(Role.IsLevelUpRole());
        Role.LevelUp();
        // 30 points less the 25 of level 1 leave 5.
        Assert.Equal((2, 5, false), (Role.curRoleLevel, Role.curRoleExp, Role.IsLevelUpRole()));
        Assert.True(Common.TryParseTime(AppData.Instance.roleLevelUpTime, out _));
    }

    [Fact]
    public void The_talent_marker_waits_for_the_level_and_the_price_of_the_next_one_in_either_line()
    {
        Role.LoadingData(new LoginReply { talent = [1001, 1002] });
        var (next, main) = (Tables._talentConfig[1003], Tables._talentConfig[2001]);
        Assert.False(Role.IsCheckTanlent());
        Obtain(next.itemId, next.price);
        Assert.True(Role.IsCheckTanlent());

        // Takes the price of the first line back, so that the marker can only come from the main
        // line.
        Obtain(next.itemId, -next.price);
        Obtain(main.itemId, main.price);
        Role.LoadingData(new LoginReply { lv = main.levelLimit - 1 });
        Assert.False(Role.IsCheckTanlent());
        Role.LoadingData(new LoginReply { lv = main.levelLimit });
        Assert.True(Role.IsCheckTanlent());
        Role.AddTalent(2001);
        // GetMaxViceTalent answers 1001, though the last reply names no talent of that line.
        Assert.Equal((false, 1, 1001), (Role.IsCheckTanlent(), Role.GetHeighTalentNumber(), Role.GetMaxViceTalent()));
    }

    [Fact]
    public void He_can_show_only_the_avatars_and_frames_that_he_owns()
    {
        Role.LoadingData(new LoginReply { nickNameUpdateTime = "" });
        // One reply fills both lists: each id goes to the list of its kind, a repeated id counts
        // once, and 601 and 701 stand first though the reply lacks them.
        Role.LoadingRoleInfoData(new AvatarsReply([602, 700, 703, 602]));
        // Not owned yet, so the choice is ignored and 601 stays. The same call works once 611 has
        // been obtained.
        Role.SelectRoleAvatar(Enums.AvatarType.Avatar, 611);
        Role.SelectRoleAvatar(Enums.AvatarType.AvatarFrame, 703);

        Assert.Equal([601, 602], Role.roleRecord.avatarList);
        Assert.Equal([701, 700, 703], Role.roleRecord.avatarFrameList);
        Assert.Equal((601, 703), (Role.roleRecord.avatarId, Role.roleRecord.avatarFrameId));

        Obtain(611, 1);
        Role.SelectRoleAvatar(Enums.AvatarType.Avatar, 611);
        Assert.Equal(611, Role.roleRecord.avatarId);
        Assert.Equal((true, false), (Role.CheckAvatarRedPointByType(Enums.AvatarType.Avatar), Role.CheckAvatarRedPointByType(Enums.AvatarType.AvatarFrame)));
    }

    /// <summary>
    /// Twelve of these wide characters just fit, and a single digit more is too long. Dots and
    /// underscores pass; spaces and angle brackets do not.
    /// </summary>
    [Theory]
    [InlineData("Kael_2.0", true)]
    [InlineData("夜行者夜行者夜行者夜行者", true)]
    [InlineData("夜行者夜行者夜行者夜行者1", false)]
    [InlineData("", false)]
    [InlineData("two words", false)]
    [InlineData("<color=red>", false)]
    [InlineData("٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣٣", false)]
    public void A_name_has_plain_letters_and_fits_its_place(string name, bool isValid) => Assert.Equal(isValid, RoleName.IsValid(name));

    [Fact]
    public void A_module_is_claimed_once()
    {
        var (modules, told) = (ModuleDataMgr.Instance, 0);
        // Loaded before the handler is attached, so only later additions are counted. Of the two
        // that follow, one raises the event, because the other is already in the list.
        modules.LoadingData([2]);
        modules.OnModuleRewardRefreshAction += () => told++;
        modules.AddModuleId(Enums.GameModuleType.MonthCard);
        modules.AddModuleId(Enums.GameModuleType.Call_Hero);
        Assert.Equal((1, true, false), (told, modules.CheckModuleVideoShow(Enums.GameModuleType.Call_Hero), modules.CheckModuleVideoShow(Enums.GameModuleType.Normal)));
    }
}
