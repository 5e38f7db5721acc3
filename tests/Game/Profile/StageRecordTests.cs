/*
 * Checks what the profile remembers of stages, challenges, stage gifts and the daily challenge,
 * and which markers follow from it. A test loads progress through Reach or a loading call, reports
 * results to Role and reads the state back. The calls build on one another, so a result or a claim
 * placed earlier or later would change the later expectations.
 */
namespace Tovik.Tests.Game.Profile;

public sealed class StageRecordTests : ProfileTest
{
    [Fact]
    public void Only_the_pass_of_the_highest_stage_leads_on()
    {
        Reach(3, Stage(1), Stage(2));
        Role.SelectChapter(2);
        Role.ChapterResult(3, 4, 200, 50, false);
        Assert.Equal((3, 2, AwardStatue.NotReached), (Role.curChapterId, Role.selectChapterId, Role.JudgeStageAwardStatue(3)));
        // Stage 2 is passed again while 3 is the current one: the selection moves on to 3, but
        // nothing new is reached. The result reports 30 and 99, yet the record reads 60 and 99, so
        // a lower figure does not replace the kept life time.
        Role.ChapterResult(2, 9, 30, 99, true);
        Assert.Equal((3, 3, false, 0.9f), (Role.curChapterId, Role.selectChapterId, Role.IsFirstPassChapter, Role.difficult_N));
        Assert.Equal((60, 99), (Role.GetMaxChapterLifeTime(2), Role.GetChallengRecord(2).maxKillCount));

        Role.ChapterResult(3, 9, 300, 50, true);
        Assert.Equal((4, true, 3), (Role.curChapterId, Role.IsFirstPassChapter, Role.GetMaxReachIndex()));
        for (var chest = 1; chest <= 3; chest++)
        {
            // The marker must still be lit before each of the three chests is taken and goes out
            // after the third.
            Assert.True(Role.IsCkeckChapterBoxAward());
            Role.GetStageReward(chest);
        }
        Assert.Equal((false, 3), (Role.IsCkeckChapterBoxAward(), Role.GetMaxReachIndex()));
    }

    [Fact]
    public void The_challenge_marker_goes_out_when_the_stages_that_have_one_are_done()
    {
        var first = Tables._stageConfig.Rows.First(stage => stage.isHaveChallenge).stageId;
        Reach(first);
        Assert.False(Role.IsCheckChallengeRedPoint());
        Reach(first + 1, Stage(first, challenge: 2, 1, 2));
        Assert.True(Role.IsCheckChallengeRedPoint());
        // Recording the third challenge does not clear the marker; it stays until the award for it
        // is claimed.
        Role.SetChallengeRecord(first, 3);
        Assert.True(Role.IsCheckChallengeRedPoint());
        Role.GetChallengeChapterAward(first, 3);
        Assert.False(Role.IsCheckChallengeRedPoint());
    }

    [Fact]
    public void A_gift_waits_for_the_pass_of_its_stage_even_of_the_last()
    {
        Tables._stageGiftConfig = new() { lists = [new() { chapterLimit = 30 }] };
        Reach(30, Stage(30));
        Assert.False(Role.IsHaveChapterGift());
        // Standing at stage 30 is not enough for its gift. The pass brings it, and buying it takes
        // it away.
        Role.ChapterResult(30, 9, 600, 50, true);
        Assert.True(Role.IsHaveChapterGift());
        Role.BuyChapterGiftRecord(30);
        Assert.False(Role.IsHaveChapterGift());
    }

    [Fact]
    public void The_daily_marker_shows_while_there_is_a_try_left_or_a_box_to_open()
    {
        const int unknown = 99;
        var tries = Tables.GetCommonParam().dailyFireTimes;
        // One try is left. Box 99 stands for an id outside the known ones and must survive loading
        // and stay at state 0.
        Role.LoadingDailyChallengeData(new(tries - 1, new(1, 0, false), 500, 9001, 8001, [new(unknown, 0), new(11, 0), new(12, 0), new(13, 0)]));
        // The two calls run from left to right: the first reports the buff and uses it up, so the
        // second gives false.
        Assert.Equal((true, false), (Role.CheckDailyBuff(), Role.CheckDailyBuff()));

        Role.DailyResultRecord(130, false);
        Assert.Equal([0, 2, 0, 0], Role.dailyChallengRewardDic.Values.Select(box => box.state));
        Role.GetDailyChallengeReward(11);
        // No box is waiting here, so the marker hangs on the one remaining try, which the next
        // call takes.
        Assert.True(Role.IsDailyChallengeRedPoint());
        Role.CutDailyFightNumber();
        Assert.False(Role.IsDailyChallengeRedPoint());

        Role.DailyResultRecord(100, true);
        // A win opens the remaining boxes although 100 is below the earlier 130. Box 11 stays at
        // 1, claimed, and the best time stays 130.
        Assert.Equal([0, 1, 2, 2], Role.dailyChallengRewardDic.Values.Select(box => box.state));
        Assert.Equal((130, true), (Role.m_DailyData.useTime, Role.IsDailyChallengeRedPoint()));
    }
}
