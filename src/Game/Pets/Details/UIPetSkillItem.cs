/*
 * Shows one skill slot as filled, open or locked, and can roll through random skills before it
 * stops at its own. Show sets the state and ends a running roll; IconAnimation then starts from
 * the id that Show has stored, so it has to be called second. A press goes to Pressed if that is
 * set, and otherwise to the hint bubble of the screen around it.
 */
namespace Tovik.Game;

/// <summary>A slot for a passive skill of a pet.</summary>
public sealed class UIPetSkillItem : Component
{
    private const int ClosedText = 6400031;
    /// <summary>
    /// The first of a row of texts, one for each slot: slot 2 uses 6400034.
    /// </summary>
    [Series(5)] private const int OpensWithText = 6400032;
    /// <summary>
    /// Seconds that each random picture stays during a roll.
    /// </summary>
    private const float Blink = 0.12f;
    private const float Held = 1;

    public Image loadImage = null!;
    public List<Picture> cellList = [];
    public Image iconImage = null!;
    public Text qualityText = null!;
    public Node lockedGo = null!;

    /// <summary>A skill that is still to come.</summary>
    public Node questionGo = null!;

    /// <summary>The player keeps it when he refines.</summary>
    public Node selectGo = null!;
    public Node refliningEffectGo = null!;

    /// <summary>Its place among the slots, from 0.</summary>
    public int arrayId;

    private int m_SkillId;

    /// <summary>In place of telling what it does.</summary>
    public Action<int>? Pressed { get; set; }

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <param name="skillId">0 for an empty slot.</param>
    public void Show(int skillId, bool isShowQues = false)
    {
        // A roll that still runs would draw over the new skill.
        StopRoutines();
        m_SkillId = skillId;
        refliningEffectGo.On = selectGo.On = false;
        questionGo.On = isShowQues;
        // A skill that is not known yet has nothing to tell, so the slot can't be pressed.
        Get<Button>()!.usable = !isShowQues;
        lockedGo.On = skillId <= 0 && !isShowQues;
        Draw(isShowQues ? 0 : skillId);
    }

    /// <summary>Leafs through all skills, and stops at its own.</summary>
    public void IconAnimation(float seconds)
    {
        // An empty slot has no skill to stop at.
        if (m_SkillId <= 0)
            return;
        StopRoutines();
        Run(Roll(seconds));
    }

    public void Btn_OnShowClick()
    {
        if (Pressed != null)
            Pressed(arrayId);
        else
            ShowSkillDestribute();
    }

    public void ShowSkillDestribute()
    {
        // Without a skill row the slot tells that it is closed, and what opens it.
        var (name, describe) = Tables._petSkillConfig.GetInfo(m_SkillId) is { } skill
            ? (LanguageMgr.GetMessageByTextId(skill.nameId), LanguageMgr.Format(skill.mesId, skill.addValue))
            : (LanguageMgr.GetMessageByTextId(ClosedText), LanguageMgr.GetMessageByTextId(OpensWithText + arrayId));
        // The nearest screen above with a bubble shows the text; if there is none, the press does
        // nothing.
        Node.Up<IPetSkillHint>()?.ShowDesHint(new() { boxTrans = Node, name = name, describe = describe });
    }

    private void Draw(int skillId)
    {
        var skill = Tables._petSkillConfig.GetInfo(skillId);
        iconImage.Node.On = skill != null;
        // Picture 0 is for a slot without a skill, so quality 0 takes picture 1, and the list
        // needs one more than there are qualities.
        loadImage.picture = cellList[skill == null ? 0 : skill.skillQua + 1];
        qualityText.text = skill == null ? "" : LanguageMgr.GetMessageByTextId(skill.qualityNameId);
        if (skill != null)
            iconImage.picture = Tables._petSkillIconConfig.GetSprite(skill.iconName);
    }

    private IEnumerator<Wait> Roll(float seconds)
    {
        refliningEffectGo.On = true;
        // The last wait is cut to the time left: 2 s make 16 waits of 0.12 s and one of about 0.08
        // s, so the roll ends with the caller's own wait.
        for (var end = RealTime.Now + seconds; RealTime.Now < end;)
        {
            Draw(Tables._petSkillConfig.RandomSkill(Rand.Int));
            SoundSys.Instance?.PlaySoundTone(0, 0.6f, 1);
            yield return Wait.Real(Math.Min(Blink, (float)(end - RealTime.Now)));
        }
        // The last random picture must give way to the skill that the slot really holds.
        Draw(m_SkillId);
        Node.Motion().Real().ScaleTo(1.2f, 0.1f).ScaleTo(1, 0.2f);
        // The glow outlasts the roll by a second; if Show comes in between, it stops this routine
        // and switches the glow off itself.
        yield return Wait.Real(Held);
        refliningEffectGo.On = false;
    }
}
