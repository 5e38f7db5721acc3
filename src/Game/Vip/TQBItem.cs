namespace Tovik.Game;

/// <summary>A privilege of a VIP level: what it is and how much, marked when it is new and green when it has grown.</summary>
public sealed class TQBItem : Component
{
    [Series(14)] private const int FirstNameText = 9620101;
    private const int FreeText = 3010031;

    private static readonly Color Better = new(0.64f, 0.96f, 0.42f);

    public Image icon = null!;
    public Text des = null!;
    public Text valueText = null!;
    public Node mNew = null!;

    /// <summary>By privilege, from 1 on.</summary>
    public List<Picture> iconList = [];

    /// <param name="before">Its value on the level before; 0 without it.</param>
    /// <param name="isMarked">The first level has nothing but new ones, and marks none.</param>
    public void Init(ItemStrList privilege, int before, bool isMarked)
    {
        icon.picture = iconList[privilege.id - 1];
        des.Show(FirstNameText + privilege.id - 1);
        mNew.On = isMarked && before == 0;
        if (before > 0 && before < privilege.num)
            valueText.color = Better;
        if (ValueOf(privilege) is { } value)
            valueText.text = value;
        else
            valueText.Show(FreeText);
    }

    private static string? ValueOf(ItemStrList privilege) => privilege.id switch
    {
        <= 5 or 9 => $"+{privilege.num}%",
        7 => $"x{privilege.num}",
        12 => null,
        _ => $"+{privilege.num}",
    };
}
