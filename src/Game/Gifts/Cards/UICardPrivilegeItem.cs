namespace Tovik.Game;

/// <summary>A privilege of a card: its value, and what it is.</summary>
public sealed class UICardPrivilegeItem : Component
{
    private const int SkipText = 9620007;

    public Image groundImage = null!;

    /// <summary>In place of the ground, behind what somebody came for.</summary>
    public Node lightGo = null!;
    public Image iconImage = null!;
    public Text valueText = null!;
    public Text mesText = null!;

    /// <summary>By privilege, from 1 on.</summary>
    public List<Picture> iconList = [];

    public void InitData(int privilegeId, int num, Color ground)
    {
        groundImage.color = ground;
        iconImage.picture = iconList[privilegeId - 1];
        if (privilegeId == MonthInfo.VideoPerk)
            valueText.Show(SkipText);
        else
            valueText.text = privilegeId == MonthInfo.SpeedPerk ? $"x{num}" : $"+{num}%";
        if (TextOf(privilegeId) is not 0 and var text)
            mesText.Show(text);
    }

    public void Light(bool isWanted) => lightGo.On = isWanted;

    private static int TextOf(int privilegeId) => privilegeId switch
    {
        MonthInfo.IdlePerk => 1017002,
        MonthInfo.BattlePerk => 1017003,
        MonthInfo.SpeedPerk => 1017004,
        4 => 1017005,
        MonthInfo.VideoPerk => 9620008,
        6 => 1018009,
        _ => 0,
    };
}
