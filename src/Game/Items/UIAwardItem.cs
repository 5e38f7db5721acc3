using System.Numerics;

namespace Tovik.Game;

/// <summary>The cell in which every item is shown. A tap tells more about it.</summary>
public sealed class UIAwardItem : ItemFace
{
    /// <summary>How much of the cell an icon takes; heroes, frames of avatars and relics fill it.</summary>
    private const float IconShare = 0.6f;

    public bool isShowDes = true;
    public Button? clickBtn;

    /// <summary>Marks what the stage itself pays.</summary>
    public Node? passGo;

    /// <summary>A light around the cell.</summary>
    public Node? effect;

    /// <summary>Where a piece of equipment is worn, on a badge of its own.</summary>
    public Image? bodyImage;

    private PropItem m_Item = new();

    public void InitData(PropItem item)
    {
        Fill(item);
        ShowCount(item.number);
    }

    /// <summary>Shows an item without a count.</summary>
    public void InitDataShow(int itemId) => Fill(new() { itemId = itemId });

    /// <summary>A cell of the result of a run.</summary>
    public void ResultInitData(PropItem item, bool isPassAward, string numberStr)
    {
        InitData(item);
        if (numberStr != "" && numberText is { } label)
        {
            label.text = numberStr;
            label.Node.Area!.Size *= new Vector2(1, numberStr.AsSpan().Count('\n') + 1);
        }
        if (passGo != null)
            passGo.On = isPassAward;
    }

    public void SetIconDelta(Picture? icon, Vector2 sizeDelta)
    {
        iconImage.picture = icon;
        var area = iconImage.Node.Area!;
        area.Anchor = new(0.5f);
        area.Size = sizeDelta;
    }

    public void SetItemColor(Color col)
    {
        loadImage.color = iconImage.color = col;
        frameImage?.color = col;
    }

    public void SetEffect(bool isShow)
    {
        if (effect != null)
            effect.On = isShow;
    }

    public void EquipmentBodyInit()
    {
        if (bodyImage?.Node.Parent is not { } badge)
            return;
        badge.On = Kind == ItemKind.Equipment;
        if (!badge.On || ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(m_Item.itemId) is not { } row)
            return;
        bodyImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite(row.type);
        badge.Get<Image>()!.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite_Parent(row.quality);
    }

    public void Btn_OnShowDesClick()
    {
        if (isShowDes)
            ShowItemDes();
    }

    public void ShowItemDes() => Tell(m_Item.itemId, iconImage.Node);

    /// <summary>Tells more about any item: on a page of its own, or in a bubble.</summary>
    public static void Tell(int id, Node at)
    {
        switch (Items.KindOf(id))
        {
            case ItemKind.Hero:
                UIMgr.Instance.ShowTip(UITipId.HeroShow, id);
                break;
            case ItemKind.Equipment:
                UIMgr.Instance.ShowTip(UITipId.ShowEquipment, id);
                break;
            case ItemKind.Pet:
                UIMgr.Instance.ShowTip(UITipId.PetShow, id);
                break;
            case ItemKind.Rune:
                UIMgr.Instance.ShowTip(UITipId.ShowRune, id);
                break;
            case ItemKind.Relic:
                RelicsShowTip.Open(id, RelicView.Reward);
                break;
            default:
                Describe(id, at);
                break;
        }
    }

    protected override void OnStart()
    {
        if (!isShowDes)
            return;
        clickBtn ??= Get<Button>() ?? Node.Add<Button>();
        clickBtn.Clicked += Btn_OnShowDesClick;
    }

    private ItemKind Kind => Items.KindOf(m_Item.itemId);

    private void Fill(PropItem item)
    {
        m_Item = item;
        if (!ShowItem(item.itemId))
            return;
        // By shares, so that the icon still fits when a grid gives the cell another size.
        var edge = Kind is ItemKind.Hero or ItemKind.AvatarFrame or ItemKind.Relic ? 0 : (1 - IconShare) / 2;
        var area = iconImage.Node.Area!;
        area.Anchor = new(edge, edge, 1 - edge, 1 - edge);
        area.Size = Vector2.Zero;
    }

    private static void Describe(int id, Node at)
    {
        if (ConfigAssetsMgr.Instance._itemConfig.GetInfo(id) is not { } row)
            return;
        UIDynamicEffectMgr.Instance.ShowPropItemDesHint(new()
        {
            name = LanguageMgr.GetMessageByTextId(row.nameId),
            describe = LanguageMgr.GetMessageByTextId(row.desId),
            boxTrans = at,
        });
    }
}
