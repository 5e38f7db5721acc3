namespace Tovik.Core;

/// <summary>The pictures and colours that belong to a quality or a kind and not to one item.</summary>
public sealed class SpriteResoursControl : Component
{
    private static readonly string[] QualityColors = ["#D4D4D4", "#77F526", "#24CDF9", "#DD4CFD", "#FFD040", "#FF5E5E"];

    public List<EquipmentBodySprite> equipmentBodySpriteList = [];
    public List<EquipmentQualityArray> equipmentArrayList = [];
    public List<Picture> boxSpriteList = [];
    public Picture petIcon = null!;
    public List<Picture> vipNumSprite = [];
    public Picture attackSprite = null!;
    public Picture defenseSprite = null!;

    public static SpriteResoursControl Instance
    {
        get => Global<SpriteResoursControl>.Value!;
        private set => Global<SpriteResoursControl>.Value = value;
    }

    protected override void OnWake() => Instance = this;

    public Color GetEquipmentColor(Enums.EquipmentQuality quality) => Of(quality)?.color ?? Color.White;

    public Color GetEquipmentColor_2(Enums.EquipmentQuality quality) => Of(quality)?.color_2 ?? Color.White;

    /// <summary>The picture of a place where equipment is worn.</summary>
    public Picture? GetEquipmentBodySprite(Enums.EquipmentType type) => equipmentBodySpriteList.Find(b => b.type == type)?.sp;

    public Picture? GetEquipmentBodySprite_Parent(Enums.EquipmentQuality quality) => Of(quality)?.bodyParentSp;

    public Picture? GetEquipmentBodySprite_Parent_Rune(Enums.RuneQuality quality) => Of((Enums.EquipmentQuality)quality)?.bodyParentSp_Rune;

    public Picture? GetEquipmentBodySprite_Load(Enums.EquipmentQuality quality) => Of(quality)?.loadSp;

    public Picture? GetEquipmentSmallQuality_Parent(Enums.EquipmentQuality quality) => Of(quality)?.smallQualityLoad;

    public Picture? GetForwardBoxIcon(int boxId) => boxSpriteList.ElementAtOrDefault(boxId - PetBoxInfo.First);

    public Picture? GetVipSprite(int idIndex) => vipNumSprite.ElementAtOrDefault(idIndex);

    public Picture GetRuneTypeSprite(Enums.RuneType type) => type == Enums.RuneType.Power ? attackSprite : defenseSprite;

    /// <summary>An item's name in the colour of its quality.</summary>
    public string WriteStringColorByItemId(int itemId)
    {
        if (ConfigAssetsMgr.Instance._itemConfig.GetInfo(itemId) is not { } row)
            return "";
        var name = LanguageMgr.GetMessageByTextId(row.nameId);
        return QualityColors.ElementAtOrDefault((int)row.quality - 1) is { } color ? $"<color={color}>{name}</color>" : name;
    }

    private EquipmentQualityArray? Of(Enums.EquipmentQuality quality) => equipmentArrayList.Find(q => q.quality == quality);

    public sealed class EquipmentBodySprite
    {
        public Enums.EquipmentType type;
        public Picture sp = null!;
    }

    /// <summary>How a quality looks.</summary>
    public sealed class EquipmentQualityArray
    {
        public Enums.EquipmentQuality quality;
        public Color color = Color.White;
        public Picture bodyParentSp = null!; // behind the picture of a place
        public Picture loadSp = null!; // a cell of the collection
        public Color color_2 = Color.White; // for the pets
        public Picture bodyParentSp_Rune = null!; // behind a rune or relic
        public Picture smallQualityLoad = null!; // the badge with the step
    }
}
