using System.Numerics;

// Doors to rooms that are still being built. Whoever brings a real class deletes it here.
namespace Tovik.Game.Core
{
    public enum UIDlgId { Result = 2, ChallengeResult = 17, SecretShop = 21, RunHorseLamp = 9 }
    public enum UITipId { SeasonResult = 57 }

    public sealed class UIMgr
    {
        public static UIMgr Instance => Global.Of<UIMgr>();
        public void ShowDlg(UIDlgId id, Params? p = null) { }
        public void ShowTip(UITipId id, Params? p = null) { }
    }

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
