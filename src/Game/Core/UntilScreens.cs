using System.Numerics;

// Doors to rooms that are still being built. Whoever brings a real class deletes it here.
namespace Tovik.Game.Core
{
    public sealed class UIBoxHint : Component
    {
        public void SetDirection(Vector2 pos, Vector3 eulerAngleVec) { }
    }
}

namespace Tovik.Game.Screens
{
    public sealed class PlayWindow : Component
    {
        public static PlayWindow? Instance => null;
        public List<Component> boxList = [];
        public void OnShowBossBar(bool isBoss) { }
        public void AddBossBox() { }
        public void RefreshMushroomText() { }
    }
}
