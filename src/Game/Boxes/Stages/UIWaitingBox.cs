namespace Tovik.Game;

/// <summary>A box that waits for a nest.</summary>
public sealed class UIWaitingBox : Component
{
    public Image iconImage = null!;

    /// <param name="id">The place in the row of his boxes.</param>
    public void InitData(int id)
    {
        var box = BoxStageDataMgr.Instance.GetTimeBoxRecordByListId(id);
        iconImage.Node.On = box != null;
        if (box != null)
            iconImage.picture = ItemFace.IconOf(box.boxId);
    }
}
