namespace Tovik.Game;

// Experience, and the levels of a run.
public sealed partial class Player
{
    private int curExperienceValue;
    private Action<int>? again;

    public int curLevel { get; private set; } = 1;

    public int nextLevelUpExperienceValue { get; private set; } = 100;

    public void AddExperienceValue(int exp)
    {
        var gain = (int)MathF.Round((1 + m_Struct.exp_StartAdd + m_Struct.exp_skin) * exp);
        curExperienceValue += gain;
        PlayWindow.Instance?.FillInfoShow((float)curExperienceValue / nextLevelUpExperienceValue, again ??= AddExperienceValue);
        if (gain <= 0)
            return;
        SoundSys.Instance?.PlaySoundByType(SoundType.AddExperience);
        foreach (var perk in perks)
            perk.OnExperience();
    }

    /// <summary>The bar is full: takes the next level, when it still may, and tells it. Nobody chooses, or pays, for a run that is won.</summary>
    public void IsLevelUp(Action<int> cb)
    {
        if (curExperienceValue < nextLevelUpExperienceValue || IsDie || !GameManager.Instance.IsPlaying || EnemySpawnerMgr.Instance.IsWon)
            return;
        // Stored with its bar full, the run deals these cards again when the game ends over them.
        GameInsideData.Instance.KeepRun();
        foreach (var perk in perks)
            perk.OnLevelUp();
        LevelUpPlayerInfo(1);
        cb(curLevel);
    }

    public void LevelUpPlayerInfo(int level)
    {
        curLevel += level;
        curExperienceValue -= nextLevelUpExperienceValue;
        nextLevelUpExperienceValue = ExpFor(curLevel);
        RelicsSkillSys.Instance.PassiveSkill_LevelUp();
        UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, Math.Max(1, perks.Value(Perks.TwoPicks)));
    }

    private static int ExpFor(int level) => ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(level).exp;
}
