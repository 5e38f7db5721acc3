namespace Tovik.Game;

/// <summary>One of the two tabs of the hero panel.</summary>
public sealed class UIHeroMenuItem : Component
{
    public int menuId;
    public Node selectGo = null!;
    public Node redPointGo = null!;

    public void Select(int id) => selectGo.On = id == menuId;

    public void Btn_OnSelectClick() => Node.Up<UIHeroPanel>()!.SelectGroupPanel(menuId);
}
