/*
 * Brings up the story and the events around it: the intro, a stage's opening lines, the first
 * level-up and the last boss. Begin moves the account to a stage and starts the battle there
 * afresh, so FirstPick and LastBoss make their own changes to the account before they call it.
 * Beaten goes on from LastBoss with a delayed step.
 */
namespace Tovik.Samples;

internal sealed class StorySamples : FeatureSamples
{
    private const int Minute = 60;

    public override IEnumerable<Sample> All =>
    [
        new("FirstPlayScreen", Intro, 17.6f),
        new("StoryScreen-opening", () => Tell(7, Enums.StoryType.GameStart), 3),
        new("StoryScreen-pick", FirstPick, 5.5f),
        new("StoryScreen-boss", () => LastBoss(3), 13),
        new("StoryScreen-beaten", Beaten, 16),
        new("StoryScreen-bosses", () => LastBoss(18), 13.5f),
    ];

    private static void Intro()
    {
        SampleMenu.Open();
        UI.ShowTip(UITipId.FirstPlay);
    }

    private static void Begin(int stage)
    {
        SampleAccount.Reach(stage);
        GameInsideData.Instance.ClearScene();
        GameInsideData.Instance.InitData(stage, Enums.StageType.Normal);
    }

    private static void Tell(int stage, Enums.StoryType type)
    {
        Begin(stage);
        Tip(UITipId.Story, ConfigAssetsMgr.Instance._storyConfig.GetInfoList(stage).FindAll(line => line.type == type));
    }

    private static void FirstPick()
    {
        SampleAccount.Change(SampleAccount.ForgetStory);
        Begin(1);
        // Grants the whole amount for the next level, so one call is enough.
        Player.Instance.AddExperienceValue(Player.Instance.nextLevelUpExperienceValue);
    }

    private static void Beaten()
    {
        LastBoss(15);
        Delay.DelayInvoke(UI, () =>
        {
            // After the delay a StoryTip must be open and the enemy list must not be empty, or
            // this throws.
            UI.Node.Find<StoryTip>()!.TheEnd();
            EnemySpawnerMgr.Instance.m_enemyList[0].Get<Enemy>()!.CutHp(float.MaxValue / 2);
        }, 10, false);
    }

    private static void LastBoss(int stage)
    {
        SampleAccount.Change(turn => turn.Of<Server.Story>().highest = stage * 100);
        Begin(stage);
        var waves = EnemySpawnerMgr.Instance;
        // The cast cuts the target time to a whole number before 10 is added: 300.7 would give
        // 310.
        waves.ParseInsideData(new() { chapterId = stage, seconds = (int)waves.GetPlayTargetTime() + 10 });
        // Neither a fall nor cards are to come between.
        Player.Instance.StartInvincible(Minute);
        Player.Instance.m_Struct.exp_StartAdd = -1;
    }
}
