/*
 * Draws a pet's head, power, level and attack from its table row, and then fills the skill slots
 * either from an owned pet or as question marks for one that is yet to come.
 */
namespace Tovik.Game;

/// <summary>All about a pet: what it looks like, its power, its attack and its passive skills.</summary>
public sealed class UIPetCard : Component, IPetSkillHint
{
    public UIPetHead head = null!;
    public UICountingText powerText = null!;
    public Text lvText = null!;
    public Text autoSkillText_name = null!;
    public Text autoSkillText_des = null!;
    public Image autoSkillImage = null!;
    public List<UIPetSkillItem> skillList = [];
    public UISkillDesHint desHintGo = null!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void Show(PetRecord pet)
    {
        Show(pet.Row!, pet.lv);
        // Slots beyond the pet's skills get 0 and appear locked.
        foreach (var slot in skillList)
            slot.Show(pet.skillList.ElementAtOrDefault(slot.arrayId));
    }

    /// <summary>A pet as it would come; its skills are open.</summary>
    public void ShowNew(PetInfo row)
    {
        // A new pet has no record yet, so power and level are those of level 1.
        Show(row, 1);
        // With a skillNum of 2, slots 0 and 1 show a question mark and the others are locked.
        foreach (var slot in skillList)
            slot.Show(0, slot.arrayId < row.skillNum);
    }

    public void ShowDesHint(UIMgr.DescribeClassHigh dc) => desHintGo.Open(dc);

    /// <summary>
    /// A bubble left open would otherwise still be there when the card appears again.
    /// </summary>
    protected override void OnEnable() => desHintGo.Node.On = false;

    private void Show(PetInfo row, int level)
    {
        head.Show(row);
        powerText.Show(row.Power(level));
        lvText.text = $"Lv.{level}/{row.lvLimit}";
        // Without a row for the attack, head, power and level are already drawn, and the attack's
        // fields stay as they are.
        if (Tables._PetAtkSkillConfig.GetInfo(row.audioSkillId) is not { } attack)
            return;
        autoSkillText_name.Show(attack.m_nameId);
        autoSkillText_des.Show(attack.m_desId);
        autoSkillImage.picture = Tables._petSkillIconConfig.GetSprite(attack.iconName);
    }
}
