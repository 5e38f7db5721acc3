/*
 * Shows one skill slot in a run. OnInitData picks the skill and finds out whether the fighting pet
 * has it; StartInfo then sets the ring, the glow or the mask by the skill's type. From there
 * OnFrame turns the ring by the hero's countdown, and each release reported by GameInsideData
 * lights the glow for a while.
 */
namespace Tovik.Game;

/// <summary>A skill of the fighting pet during a run: how long until it works again, and when it does.</summary>
public sealed class UIGamePetSkillShowItem : Component
{
    private const float RingTime = 10;

    public Image iconImage = null!;
    public Node cdGo = null!;
    public Image fillImage = null!;
    public Text fillText = null!;
    public Node effectKeepGo = null!;
    public Node maskGo = null!;

    private readonly Timers glow = new();
    /// <summary>
    /// Kept from OnEnable, so that OnDisable unsubscribes from the same instance it subscribed to.
    /// </summary>
    private GameInsideData run = null!;
    private PetSkillInfo? skill;
    private bool isSkillActive;

    /// <summary>The hero's countdown behind the ring.</summary>
    private string Countdown => skill!.skillTypeId switch
    {
        1 => "PetSkillRecovery",
        2 => "PetSkillRecoveryTwo",
        _ => "",
    };

    protected override void OnEnable()
    {
        glow.Clear();
        run = GameInsideData.Instance;
        run.OnSkillReleaseClickAction += OnSkillTriggerClick;
    }

    protected override void OnDisable() => run.OnSkillReleaseClickAction -= OnSkillTriggerClick;

    protected override void OnFrame()
    {
        if (!isSkillActive)
            return;
        // Comes before the check of the ring, because skills without a countdown glow too.
        glow.Frame(GameTime.Delta);
        if (!cdGo.On)
            return;
        var left = Player.Instance.GetCDTime(Countdown);
        // With 4 left of 10 the ring is 0.6 full.
        fillImage.fill = 1 - left / RingTime;
        fillText.Write((int)MathF.Round(left));
    }

    public void OnInitData(int skillId, int iIndex)
    {
        // An empty slot: skill is left unset, so a click shows no hint.
        if (skillId == 0)
            return;
        skill = ConfigAssetsMgr.Instance._petSkillConfig.GetInfo(skillId)!;
        isSkillActive = PetDataMgr.Instance.GetFightingPetSkillList().Contains(skillId);
        effectKeepGo.On = cdGo.On = false;
        maskGo.On = !isSkillActive;
        iconImage.picture = ConfigAssetsMgr.Instance._petSkillIconConfig.GetSprite(skill.iconName);
        StartInfo();
    }

    /// <summary>Shows what the skill did as the run began.</summary>
    public void StartInfo()
    {
        if (!isSkillActive)
            return;
        var hero = Player.Instance.m_Struct;
        switch (skill!.skillTypeId)
        {
            case 1 or 2:
                cdGo.On = true;
                break;
            case 3:
                // The glow stays on if the hero really got the bonus; with a bonus of 0 the mask
                // covers the skill although the pet has it.
                maskGo.On = !(effectKeepGo.On = hero.hpUp_PetSkill > 0);
                break;
            case 4:
                maskGo.On = !(effectKeepGo.On = hero.powerUp_PetSkillUp > 0);
                break;
            case 9:
                effectKeepGo.On = WeaponSkillManager.Instance.GetCDReduction_pet > 0;
                break;
        }
    }

    public void Btn_OnShowClick()
    {
        if (skill != null)
            PlayWindow.Instance?.ShowDesHint(new()
            {
                boxTrans = iconImage.Node,
                name = LanguageMgr.GetMessageByTextId(skill.nameId),
                describe = LanguageMgr.Format(skill.mesId, skill.addValue),
            });
    }

    private void OnSkillTriggerClick(int skillTypeId)
    {
        // The first check also guards skill, which is set before isSkillActive can become true.
        if (!isSkillActive || skillTypeId != skill!.skillTypeId)
            return;
        Player.Instance.CreatePetSkillEffect();
        // Types 3, 4 and 9 get 0 because StartInfo decides their lasting glow, which a timer would
        // switch off.
        var seconds = skillTypeId switch
        {
            3 or 4 or 9 => 0,
            2 => 5,
            8 => 15,
            10 => 10,
            _ => 0.75f,
        };
        if (seconds == 0)
            return;
        effectKeepGo.On = true;
        glow.Start("glow", seconds, () => effectKeepGo.On = false);
    }
}
