/*
 * Compares a merged thing with the table row one id below its own. SetParams turns on the cell
 * that suits the kind of the id, and ShowEquipment or ShowRune reads both rows and fills the
 * shared texts. If either row is missing, they return before they write anything, and the texts
 * keep what they held.
 */
namespace Tovik.Game;

/// <summary>Shows what a merge has made, beside the values of the step before it.</summary>
public sealed class NormalComposeTip : UIScreen<MergedThing>
{
    private const int AttackText = 4010000;
    private const int HealthText = 4010001;
    private const int NothingNewText = 6403022;

    public Text nameText = null!;
    public Text nameTitleText = null!;
    public UIEquipmentItem m_Item = null!;
    public UIRuneItem m_RuneItem = null!;
    public Node levelGo = null!;
    public Text levelText_Before = null!;
    public Text levelText_Now = null!;
    public Text attributeText = null!;
    public Text attributeText_Before = null!;
    public Text attributeText_Now = null!;
    public Text entryText = null!;
    public Clip m_composeAudioClip = null!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    protected override void OnEnable() => SoundSys.Instance?.PlayerSoundEffect(m_composeAudioClip);

    protected override void SetParams(MergedThing made)
    {
        var id = made.Id;
        m_Item.Node.On = levelGo.On = Items.KindOf(id) == ItemKind.Equipment;
        m_RuneItem.Node.On = Items.KindOf(id) == ItemKind.Rune;
        // The flags just set also choose the branch. For any other kind both cells are hidden and
        // no text is written.
        if (m_Item.Node.On)
            ShowEquipment(id, made.Level);
        else if (m_RuneItem.Node.On)
            ShowRune(id);
    }

    private void ShowEquipment(int id, int level)
    {
        // The step before a piece has the id before its own.
        if (Tables._equipmentConfig.GetInfo(id) is not { } row || Tables._equipmentConfig.GetInfo(id - 1) is not { } before)
            return;
        m_Item.InitDataShow(id);
        levelText_Before.Write(before.maxLevel);
        levelText_Now.Write(row.maxLevel);
        // The earlier row is read at the level of the new piece, so only the step makes the
        // difference.
        ShowValues(row.AddsPower, before.ValueAt(level), row.ValueAt(level));
        ShowNames(row.m_nameId, row.quality, row.qualityLevel);
        ShowEntry(row.entryList, before.entryList);
    }

    private void ShowRune(int id)
    {
        if (Tables._RuneConfig.GetInfo(id) is not { } row || Tables._RuneConfig.GetInfo(id - 1) is not { } before)
            return;
        m_RuneItem.InitDataShow(id);
        // A rune's value comes straight from its row and has no level, which is why levelGo is off
        // for it.
        ShowValues(row.type == Enums.RuneType.Power, before.value, row.value);
        ShowNames(row.nameId, (Enums.EquipmentQuality)row.quality, row.childQua);
        ShowEntry(row.entryList, before.entryList);
    }

    private void ShowValues(bool isAttack, int before, int now)
    {
        attributeText.Show(isAttack ? AttackText : HealthText);
        attributeText_Before.Write(before);
        attributeText_Now.Write(now);
    }

    private void ShowNames(int nameId, Enums.EquipmentQuality quality, int step)
    {
        nameText.Show(nameId);
        nameTitleText.text = EquipmentDataMgr.GetEquipmentTitleName((int)quality, step);
        // The perk text takes the quality's colour too; ShowEntry then sets the marked part of a
        // new perk in white, so that it stands out.
        nameText.color = nameTitleText.color = entryText.color = SpriteResoursControl.Instance.GetEquipmentColor(quality);
    }

    private void ShowEntry(List<int> now, List<int> before)
    {
        // A new perk is expected at the end of the list: with two before and three now, the third
        // is shown. Equal counts give the fixed text, even if the perks themselves differ.
        if (now.Count > before.Count)
            entryText.text = PerkText.Of(now[^1], "white");
        else
            entryText.Show(NothingNewText);
    }
}
