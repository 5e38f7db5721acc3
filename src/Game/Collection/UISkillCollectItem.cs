/*
 * Shows one weapon of the collection and lets the player claim its rewards. InitData sets what
 * stays the same, and Refresh paints what depends on the record. A tap on a form goes through Tap,
 * which either claims its gift or has the page describe it. Claims run through Claim, which
 * advances the record in PlayerDataMgr and then lets the item repaint and the prize be presented.
 */
namespace Tovik.Game;

/// <summary>A weapon of the collection: its normal form, its partner, its red form, and the reward for all of it.</summary>
public sealed class UISkillCollectItem : Component
{
    private const string Unknown = "???";

    /// <summary>A form's gift pops open for so long before its reward is shown.</summary>
    private const float Opening = 0.75f;

    public Text nameText = null!;
    public UISkillCollectForm normalForm = null!;
    public UISkillCollectForm redForm = null!;
    public Image icon_attribute = null!;
    public Image awardImage = null!;
    public Text awardNumText = null!;
    public Node getBtnGo = null!;
    public Node greyGo = null!;
    public Node usedGetGo = null!;

    private SkillCollectInfo skillCollectInfo = null!;
    private WeaponSkillInfo weaponInfo_normal = null!;
    private WeaponSkillInfo weaponInfo_red = null!;
    private AttributeSkillInfo attributeInfo = null!;

    /// <summary>
    /// Looked up on each use, because loading the collection replaces the record objects.
    /// </summary>
    public SkillCollectRecord Record => PlayerDataMgr.Instance.GetSkillCollectRecordData(skillCollectInfo.skillId);

    /// <summary>
    /// Must run before Refresh and Record, which need the rows found here. The index is a place in
    /// the collection table, counted from 1, and not a weapon id.
    /// </summary>
    public void InitData(int index)
    {
        var tables = ConfigAssetsMgr.Instance;
        skillCollectInfo = tables._skillCollectConfig.GetInfo(index)!;
        Node.Name = $"Weapon_{skillCollectInfo.skillId}";
        weaponInfo_normal = tables._weaponSkillConfig.GetInfo((Enums.WeaponType)skillCollectInfo.skillId, 1)!;
        weaponInfo_red = tables._weaponSkillConfig.GetInfo((Enums.WeaponType)skillCollectInfo.skillId, WeaponSkillInfo.RedLevel)!;
        attributeInfo = tables._attributeSkillConfig.GetInfo((Enums.AttributeType)skillCollectInfo.attributeId, 1)!;
        normalForm.iconImage.picture = tables._skillSpriteConfig.GetSprite(weaponInfo_normal.spriteName);
        redForm.iconImage.picture = tables._skillSpriteConfig.GetSprite(weaponInfo_red.spriteName);
        icon_attribute.picture = tables._skillSpriteConfig.GetSprite(attributeInfo.spriteName);
        awardImage.picture = ItemFace.IconOf(skillCollectInfo.rewardItemId);
        awardNumText.text = "x" + skillCollectInfo.rewardItemNum;
    }

    public void Refresh()
    {
        var record = Record;
        // The name depends on the normal form alone, so it stays hidden even if only the red form
        // was met.
        nameText.text = record.skillState == CollectState.Locked ? Unknown : Message(weaponInfo_normal.nameId);
        normalForm.Show(record.skillState);
        redForm.Show(record.redSkillState);
        getBtnGo.On = record.getState == CollectState.WholeReady;
        usedGetGo.On = record.getState == CollectState.WholeClaimed;
        // Exactly one of the three nodes shows: the button when the reward is ready, the mark when
        // it is claimed, and grey otherwise.
        greyGo.On = !getBtnGo.On && !usedGetGo.On;
    }

    public void Btn_OnNormalClick() => Tap(normalForm, Record.skillState, CollectReward.NormalForm, weaponInfo_normal, skillCollectInfo.skillDesId);

    public void Btn_OnRedClick() => Tap(redForm, Record.redSkillState, CollectReward.RedForm, weaponInfo_red, skillCollectInfo.redSkillDesId);

    /// <summary>
    /// The partner has no state of its own here, so it is described even while the weapon is still
    /// locked.
    /// </summary>
    public void Btn_OnAttributeClick() =>
        Describe(icon_attribute.Node, Message(attributeInfo.nameId), LanguageMgr.Format(attributeInfo.desId, attributeInfo.addNum));

    public void Btn_OnGetRewardClick()
    {
        if (Record.getState == CollectState.WholeReady)
            Claim(CollectReward.Whole, Refresh, Claims.Celebrate);
    }

    private static string Message(int textId) => LanguageMgr.GetMessageByTextId(textId);

    /// <summary>
    /// Static, with the delay resting on WindowNodeControl and not on this item, so the prize
    /// doesn't hang on the item that was tapped.
    /// </summary>
    private static void PresentOpened(int type, List<PropItem> won)
    {
        var isNormal = type == CollectReward.NormalForm;
        if (isNormal)
        {
            // Covers the screen while the gift opens, for the normal form only. The callback below
            // takes the mask away under the same condition, and the two must stay paired or the
            // mask would remain.
            UIMgr.Instance.ShowTip(UITipId.Mask);
            TalentGuide.FormClaimed();
        }
        Delay.DelayInvoke(WindowNodeControl.Instance!, () =>
        {
            Claims.Celebrate(won);
            if (isNormal)
                UIMgr.Instance.HideTip(UITipId.Mask);
        }, Opening, true);
    }

    private void Tap(UISkillCollectForm form, int state, int type, WeaponSkillInfo weapon, int howToMeet)
    {
        // A met form is claimed, and a claimed one is described by its name and effect. A locked
        // one shows only the unknown name and the text on how to meet it.
        if (state == CollectState.Met)
            Claim(type, () =>
            {
                // The repaint comes first, so that the form already shows its claimed state when
                // it pops open.
                Refresh();
                form.PopOpen();
            }, won => PresentOpened(type, won));
        else if (state == CollectState.Claimed)
            Describe(form.Node, Message(weapon.nameId), WeaponText.Of(weapon));
        else
            Describe(form.Node, Unknown, Message(howToMeet));
    }

    /// <summary>
    /// The record advances only in the callback handed to Claims.Take, not at the tap. The repaint
    /// and the presentation are passed separately, since forms and the whole reward differ in both.
    /// </summary>
    private void Claim(int type, Action refresh, Action<List<PropItem>> present) => Claims.Take(this, ServerSystem.GetSkillCollectRewarrd(skillCollectInfo.skillId, type),
        "SkillCollect", _ => PlayerDataMgr.Instance.GetSkillCollectReward(skillCollectInfo.skillId, type), refresh, present);

    /// <summary>
    /// Works only below a UISkillCollectPage, which owns the one hint that all items share.
    /// </summary>
    private void Describe(Node anchor, string name, string describe) =>
        Node.Up<UISkillCollectPage>()!.ShowDesHint(new() { boxTrans = anchor, name = name, describe = describe });
}
