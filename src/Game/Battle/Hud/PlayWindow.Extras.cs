/*
 * Fills the groups that depend on the kind of run. Opening the window sets up the pet's skills and
 * starts the coroutine for the daily entries; the chests wait for ShowStage. Cells are made
 * beforehand, so each loop is bounded by the cells as well as by the data.
 */
namespace Tovik.Game;

// What only some runs have: chests to win, the day's entries, the skills of a pet.
public sealed partial class PlayWindow
{
    public Node boxGroupGo = null!;
    public List<UIPlayWindowBoxShow> boxList = [];
    public List<UIDailyBuffShowItem> dailyBuffList = [];
    public List<UIGamePetSkillShowItem> petSkillList = [];
    public UISkillDesHint desHintGo = null!;

    /// <summary>Lights the chests that were won so far.</summary>
    public void AddBossBox()
    {
        for (var i = 0; i < boxList.Count && i < run.CurBoxStageChestNum; i++)
            boxList[i].SetIcon();
    }

    /// <summary>The pet's skills begin to work.</summary>
    public void StartInitInfo()
    {
        foreach (var skill in petSkillList)
            if (skill.Node.On)
                skill.StartInfo();
    }

    public void ShowDesHint(UIMgr.DescribeClassHigh description)
    {
        desHintGo.Node.On = true;
        desHintGo.SetHint(description);
    }

    private void ShowBoxes()
    {
        // Outside a chest stage the group is switched off and its cells are left alone.
        if (!(boxGroupGo.On = run.GetCurStageType == Enums.StageType.BoxStage))
            return;
        for (var i = 0; i < boxList.Count; i++)
        {
            var id = run.GetBoxIdByIndex(i);
            // An id of zero or less marks a place without a chest.
            boxList[i].InitData(id > 0, id);
        }
        // Comes after the cells are set up, so that chests won before a run was resumed are lit
        // too.
        AddBossBox();
    }

    private void InitPetData()
    {
        var skills = PetDataMgr.Instance.GetFightingPetSkillList();
        for (var i = 0; i < petSkillList.Count; i++)
        {
            // StartInitInfo goes by this switch and starts only the cells that got a skill.
            petSkillList[i].Node.On = i < skills.Count;
            if (i < skills.Count)
                petSkillList[i].OnInitData(skills[i], i);
        }
        desHintGo.Node.On = false;
    }

    private IEnumerator<Wait> ShowDailyBuffs()
    {
        // Hidden before the first wait and in every kind of run, so no empty cell shows.
        foreach (var cell in dailyBuffList)
            cell.Get<Group>()!.alpha = 0;
        yield return Wait.Real(2.6f);
        if (run.GetCurStageType != Enums.StageType.DailyChallenge)
            yield break;
        var entries = GameInsideData.Instance.DayEntries;
        for (var i = 0; i < entries.Count && i < dailyBuffList.Count; i++)
        {
            dailyBuffList[i].InitData(entries[i]);
            dailyBuffList[i].Node.Motion().Real().FadeTo(1, 0.3f);
            // Shorter than the fade, so the cells overlap: the third begins about 3 seconds after
            // the start (2.6 + 2 * 0.2).
            yield return Wait.Real(0.2f);
        }
    }
}
