/*
 * Tests how the guide manager keeps its list of finished steps and decides from it what is still
 * to be shown. Most of it runs in a bare world, where the test calls the manager directly.
 * Progress is loaded first, since the later calls add to it or are judged by it.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Menu;
using static Tovik.Tables.Enums;

namespace Tovik.Tests.Game.Guiding;

public sealed class GuideListTests : MenuTest
{
    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    [Fact]
    public void Finished_steps_go_to_the_server_and_come_back_with_the_login()
    {
        using var game = Bare(1);
        Guide.LoadingServerData("888001,777001,888004,12,x,");
        Guide.AddGuideStep(GuideStepEnum.Talent_UnlockButton_01);
        Guide.AddGuideStepNormal(GuideStep.UnlockedTalent);
        Guide.AddGuideStepNormal(GuideStep.UnlockedTalent);
        game.Live(0.3f);
        // The 12 and the x are dropped, the step that was added twice is there once, and the
        // numbers come back in rising order.
        Assert.Equal("777001,777002,888001,888004,888005,", SampleAccount.Server.Realm.Visit(SampleAccount.Name).Login.newUserGuide);
    }

    [Theory]
    [InlineData("888006,888007,888008,", GuideStepEnum.Talent_UnlockButton_02, true)]
    [InlineData("888009,", GuideStepEnum.Talent_UnlockButton_02, false)]
    [InlineData("888005,", GuideStepEnum.Talent, true)]
    [InlineData("", GuideStepEnum.Empty, false)]
    [InlineData("olduser", GuideStepEnum.Tree_Water, false)]
    public void A_group_is_shown_until_its_last_step_is_done(string done, GuideStepEnum step, bool isToShow)
    {
        using var game = Bare(1);
        Bring(UIMenuBar.MenuType.Talent);
        Guide.LoadingServerData(done);
        Assert.Equal(isToShow, Guide.IsFullGuideStep(step));
    }

    [Fact]
    public void A_guide_waits_unrecorded_until_its_screens_are_there()
    {
        using var game = Bare(7);
        Guide.LoadingServerData("777001,");
        Guide.QueueWhatIsDue();
        Assert.DoesNotContain(GuideStep.UnlockedOffLine, Guide.m_GuideQueue);
        Assert.DoesNotContain(GuideStepEnum.FastOffLine_BtnCLick, Guide.m_ForceGuideQueue);
        Assert.DoesNotContain("777005", Guide.Progress);

        Bring(UIDlgId.Offline);
        Bring(UITipId.QuickEarning);
        Guide.QueueWhatIsDue();
        // Asked twice, so that Assert.Single proves that a waiting guide is not queued a second
        // time.
        Guide.QueueWhatIsDue();
        Assert.Single(Guide.m_GuideQueue, GuideStep.UnlockedOffLine);
        Assert.Single(Guide.m_ForceGuideQueue, GuideStepEnum.FastOffLine_BtnCLick);
        Assert.DoesNotContain(GuideStep.UnlockedPet, Guide.m_GuideQueue);
    }

    [Fact]
    public void Only_the_step_that_is_pointed_at_can_be_ended()
    {
        using var game = Bare(2);
        Guide.LoadingServerData("");
        var calls = 0;
        Guide.CurGuideStep = GuideStepEnum.PlayGame_GameBtn;
        // Another step is current, so this call is ignored: no callback, no record. The next one
        // matches, records 888025 and sets the current step to Empty.
        Guide.ChangeGuide(GuideStepEnum.PlayGame_StartBtn, _ => calls++);
        Guide.ChangeGuide(GuideStepEnum.PlayGame_GameBtn, _ => calls++);
        Assert.Equal((1, "888025,", GuideStepEnum.Empty), (calls, Guide.Progress, Guide.CurGuideStep));
    }
}
