namespace Tovik.Game.Core;

// A door to a room that is still being built. Whoever brings the real class deletes this file.
public sealed class UIDynamicEffectMgr
{
    public static UIDynamicEffectMgr Instance => Global.Of<UIDynamicEffectMgr>();
    public void CreateSeckillGo(Node node) { }
    public void CreateEnemyHpGo(int num, Node node, bool isCritical, float percent) { }
}
