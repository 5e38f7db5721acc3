/*
 * Holds the chosen preview skin in AppData and tells the figures when it changes.
 */
namespace Tovik.Game;

/// <summary>Which skin the previews wear.</summary>
public sealed class ChangeSkinMgr
{
    public static ChangeSkinMgr Instance => Global.Of<ChangeSkinMgr>();

    public event Action<int>? OnChangeSkinClick;

    public int skinId => AppData.Instance.skinId;

    public void ChangeSkinId(int id)
    {
        // Set before the event, so listeners that read skinId see the new one.
        AppData.Instance.skinId = id;
        OnChangeSkinClick.Raise(id);
    }
}
