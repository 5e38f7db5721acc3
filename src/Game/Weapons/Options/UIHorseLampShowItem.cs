namespace Tovik.Game;

/// <summary>A small cell with an owned option: its picture and a star for each level.</summary>
public sealed class UIHorseLampShowItem : Component
{
    /// <summary>All that an empty cell hides.</summary>
    public Node loadGo = null!;
    public Image iconImage = null!;
    public Node starGo = null!;
    public List<Node> starList = [];
    public Node redStarGo = null!;

    public void InitData(bool isShow, Picture? sprite, int level)
    {
        loadGo.On = isShow;
        iconImage.picture = sprite;
        (starGo.On, redStarGo.On) = (!WeaponSkillInfo.IsLastFormAt(level), WeaponSkillInfo.IsLastFormAt(level));
        for (var i = 0; i < starList.Count; i++)
            starList[i].On = i < level;
    }
}
