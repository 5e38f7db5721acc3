/*
 * Calls registered objects in the order they were added; one added twice is called twice, and
 * Remove takes out a single entry.
 */
namespace Tovik.Core;

/// <summary>Calls plain objects every frame, whatever the game's clock does.</summary>
public sealed class UpdateMgr : Component
{
    private readonly List<IUpdate> lists = [];

    private static UpdateMgr Instance => Global.Lasting<UpdateMgr>("UpdataMgr");

    public static void Rigist(IUpdate u) => Instance.lists.Add(u);

    public static void Remove(IUpdate u) => Instance.lists.Remove(u);

    protected override void OnFrame()
    {
        for (var i = 0; i < lists.Count; i++)
        {
            try
            {
                lists[i].Update();
            }
            catch (Exception error)
            {
                // The failing object stays listed and is called again next frame; those after it
                // still get their turn.
                World.Current.Log.Failure(lists[i], error);
            }
        }
    }
}
