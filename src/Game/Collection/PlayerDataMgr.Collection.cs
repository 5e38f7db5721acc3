/*
 * Keeps a record for each weapon of the collection and moves its states forward. Meeting a weapon
 * unlocks a form and queues it in tobeSkillList, which is stored with AppData until the tip has
 * shown it. A granted reward marks a form as claimed, and once both forms are claimed the reward
 * for the whole becomes ready. Each step goes through Advance, so a repeated report changes
 * nothing.
 */
namespace Tovik.Game;

// The weapons that he has met, in their normal and in their red form.
public sealed partial class PlayerDataMgr
{
    /// <summary>The collection has its first weapon.</summary>
    public Action? OnInsideSkillFirstUnLockedAction;

    /// <summary>The tip with the new skills was closed.</summary>
    public Action? OnCloseNewSkillCollectTipAction;

    private readonly OrderedDictionary<int, SkillCollectRecord> skillRecordDic = [];

    public event Action? OnRefreshSkillColletDataAction;

    /// <summary>Forms that the collection gained and the player hasn't been shown.</summary>
    public List<SkillRecord> tobeSkillList => AppData.Instance.newLockedSkillList;

    /// <summary>
    /// Replaces all records, so a record held from before is stale afterwards. If an id comes
    /// twice, the first entry counts.
    /// </summary>
    public void LoadingSkillRecordData(List<CollectionEntry> skills)
    {
        skillRecordDic.Clear();
        foreach (var skill in skills)
            skillRecordDic.TryAdd(skill.skillId, new() { index = skill.skillId, skillState = skill.skillState, redSkillState = skill.redSkillState, getState = skill.state });
        OnRefreshSkillColletDataAction.Raise();
    }

    /// <summary>
    /// Never returns null: an unknown id gets a new record, which is stored at once so that later
    /// changes to it last.
    /// </summary>
    public SkillCollectRecord GetSkillCollectRecordData(int skillId) =>
        skillRecordDic.TryGetValue(skillId, out var record) ? record : skillRecordDic[skillId] = new() { index = skillId };

    /// <summary>He has met a weapon: level 1 is its normal form, the last level its red one.</summary>
    public void LockedSkillCollectRecord(int skillId, int level)
    {
        var record = GetSkillCollectRecordData(skillId);
        var isNew = level switch
        {
            1 => Advance(ref record.skillState, CollectState.Locked, CollectState.Met),
            WeaponSkillInfo.RedLevel => Advance(ref record.redSkillState, CollectState.Locked, CollectState.Met),
            _ => false,
        };
        // The list outlives a reload of the records, so it may already hold a form that a fresh
        // record still calls locked. The search keeps that form from being queued twice.
        if (isNew && !tobeSkillList.Exists(form => form.id == skillId && form.level == level))
        {
            tobeSkillList.Add(new() { id = skillId, level = level });
            AppData.SaveData();
        }
        OnRefrushTalentRedPoint.Raise();
    }

    /// <summary>
    /// Level 1 asks for the normal form, and any other level for the red one.
    /// </summary>
    public bool IsNewForm(SkillRecord form) =>
        GetSkillCollectRecordData(form.id) is var record && (form.level == 1 ? record.skillState : record.redSkillState) == CollectState.Locked;

    /// <summary>The server has granted a <see cref="CollectReward"/>.</summary>
    public void GetSkillCollectReward(int skillId, int type)
    {
        // Unlike GetSkillCollectRecordData this creates nothing: for an unknown weapon it returns
        // without raising an event.
        if (!skillRecordDic.TryGetValue(skillId, out var record))
            return;
        if (type == CollectReward.NormalForm)
            Advance(ref record.skillState, CollectState.Met, CollectState.Claimed);
        else if (type == CollectReward.RedForm)
            Advance(ref record.redSkillState, CollectState.Met, CollectState.Claimed);
        else if (type == CollectReward.Whole)
            Advance(ref record.getState, CollectState.WholeReady, CollectState.WholeClaimed);
        // Has to follow the step above, which may have claimed the second form. With the normal
        // form claimed and the red one met, claiming the red one makes the whole ready here.
        RefresGetState(skillId);
        RefreshRedPoints();
        OnRefrushTalentRedPoint.Raise();
    }

    public void RefresGetState(int skillId)
    {
        // Starts only from Locked, so another call can't make a reward that was already claimed
        // ready again.
        if (skillRecordDic.GetValueOrDefault(skillId) is { skillState: CollectState.Claimed, redSkillState: CollectState.Claimed } record)
            Advance(ref record.getState, CollectState.Locked, CollectState.WholeReady);
    }

    /// <summary>He has met at least one weapon.</summary>
    public bool IsStudySkillMoreThanOne() => skillRecordDic.Values.Any(record => record.skillState != CollectState.Locked);

    public bool IsCheckSkillCollectRedPoint()
    {
        foreach (var (_, record) in skillRecordDic)
            if (record is { skillState: CollectState.Met } or { redSkillState: CollectState.Met } or { getState: CollectState.WholeReady })
                return true;
        return false;
    }

    /// <summary>
    /// Hands out the live list, not a copy: ClearNewSkillLockedList empties it for whoever holds
    /// it.
    /// </summary>
    public List<SkillRecord> GetAllNewSkillList() => tobeSkillList;

    public void ClearNewSkillLockedList()
    {
        tobeSkillList.Clear();
        AppData.SaveData();
    }

    /// <summary>
    /// Moves a state only if it is exactly the expected one, and tells whether it did. The ref
    /// points into the stored record, so no writing back is needed.
    /// </summary>
    private static bool Advance(ref int state, int from, int to)
    {
        if (state != from)
            return false;
        state = to;
        return true;
    }
}
