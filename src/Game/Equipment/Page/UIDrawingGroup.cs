/*
 * Redraws its counters at each OnRefreshPoropItem while enabled; enabling alone draws nothing, so
 * UIEquipmentPanel.InitData calls RefreshDrawingInfo itself.
 */
namespace Tovik.Game;

/// <summary>The row of blueprint counters.</summary>
public sealed class UIDrawingGroup : Component
{
    public List<UIDrawingItem> itemList = [];

    public void RefreshDrawingInfo() => itemList.ForEach(item => item.RefreshNum());

    protected override void OnEnable() => ProbabilityDropMgr.Instance.OnRefreshPoropItem += RefreshDrawingInfo;

    protected override void OnDisable() => ProbabilityDropMgr.Instance.OnRefreshPoropItem -= RefreshDrawingInfo;
}
