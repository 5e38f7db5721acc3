namespace Tovik.Game;

/// <summary>Celebrates a pet that was merged, beside the values of the step before it. The argument is its unique id.</summary>
public sealed class PetComposeSuccessTip : UIScreen<int>, IPetSkillHint
{
    private const int NothingNewText = 6403022;

    public UIPetHead head = null!;
    public Text levelText_Before = null!;
    public Text levelText_Now = null!;
    public Text attributeText_Before = null!;
    public Text attributeText_Now = null!;
    public UIPetSkillItem skillItem = null!;
    public Text entryText = null!;
    public Clip m_composeAudioClip = null!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>What the skill does stands beside it, so a tap there closes the tip as any other does.</summary>
    public void ShowDesHint(UIMgr.DescribeClassHigh dc) => Hide();

    protected override void OnEnable() => SoundSys.Instance?.PlayerSoundEffect(m_composeAudioClip);

    protected override void SetParams(int id)
    {
        // The step before a pet has the id before its own.
        if (PetDataMgr.Instance.GetPetRecord(id) is not { Row: { } now } pet || Tables._petConfig.GetInfo(now.petId - 1) is not { } before)
            return;
        head.Show(now);
        levelText_Before.Write(before.lvLimit);
        levelText_Now.Write(now.lvLimit);
        attributeText_Before.Write(before.Power(pet.lv));
        attributeText_Now.Write(now.Power(pet.lv));
        skillItem.Node.On = now.skillNum > before.skillNum && pet.skillList.Count > 0;
        if (!skillItem.Node.On)
        {
            entryText.Show(NothingNewText);
            return;
        }
        var skill = Tables._petSkillConfig[pet.skillList[^1]];
        skillItem.Show(skill.index);
        entryText.text = LanguageMgr.Format(skill.mesId, skill.addValue);
    }
}
