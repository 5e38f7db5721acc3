/*
 * Plays each row of the story through Tell, which shows it alone in the story tip and checks its
 * text and speaker, and then queues each guide step. Keep saves what the window shows after
 * either.
 */
using Tovik.Samples;

namespace Tovik.Tests.Window;

/// <summary>Leaves a picture of every line of the story and of every guide in artifacts/tour. One world serves them all.</summary>
public sealed class StoryTourTests : WindowTest
{
    [Theory]
    [InlineData(Enums.LanguageType.English, "")]
    [InlineData(Enums.LanguageType.Vietnamese, "-long")]
    public void Every_line_has_its_speaker_and_every_guide_its_picture(Enums.LanguageType language, string suffix)
    {
        World.Display.Fit(540, 960);
        LanguageMgr.Instance.SetLanguageById(language);
        Tour.Prepare(World);
        foreach (var line in ConfigAssetsMgr.Instance._storyConfig.Rows)
        {
            Tell(line);
            Keep("story", $"{line.index:0000}{suffix}");
        }
        SampleMenu.Open();
        foreach (var step in UnlockGuide.All.Select(guide => guide.Step).Append(Enums.GuideStep.FirstEnterGame))
        {
            // Clears away the step before, so that it doesn't show in this picture.
            UIMgr.Instance.HideAllDlgAndTip();
            NoviceGuideDataMgr.Instance.GuideEnqueue(step);
            UIMgr.Instance.ShowTip(UITipId.NoviceGuide);
            Live(1.2f);
            Keep("guide", $"{step}{suffix}");
        }
    }

    private void Tell(StoryInfo line)
    {
        var tip = UIMgr.Instance.Node.Find<StoryTip>()!;
        SceneMapControl.Instance.LoadingMap(line.chapterId, Enums.StageType.Normal);
        // The with expression makes a copy, so the row in the config keeps its own values.
        UIMgr.Instance.ShowTip(UITipId.Story, new List<StoryInfo> { line with { time_forward = 0, creatPropId = 0 } });
        Live(0.8f);
        tip.Btn_OnNextClick();
        // Single throws unless exactly one item is running.
        var place = tip.moveTrans.FindAll<UIStoryItem>().Single(item => item.Running);
        Assert.Equal(LanguageMgr.GetMessageByTextId(line.desId), place.textEffect.Get<Text>()!.ToString());
        // Only a line told from the left or right needs a picture and a name.
        if (line.objectId is StoryInfo.Left or StoryInfo.Right)
            Assert.True((place.iconImage ?? place.posTrans!.Find<Image>()) is { Running: true, picture: not null } && place.nameText!.ToString() != "", $"nobody says {line.index}");
    }

    private void Keep(string folder, string name)
    {
        // Three quarters of the 540 by 960 display, in the same 9:16 shape.
        using var picture = Draw(405, 720);
        File.Copy(PictureFile, Path.Combine(Directory.CreateDirectory(Path.Combine(Library.Baked, "..", "tour", folder)).FullName, name + ".png"), true);
    }
}
