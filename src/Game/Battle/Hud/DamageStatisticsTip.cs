/*
 * Builds its rows anew whenever it is enabled, so the figures are those of that moment and do not
 * change while it stays open.
 */
namespace Tovik.Game;

/// <summary>Lists what each weapon has dealt in the run.</summary>
public sealed class DamageStatisticsTip : Component
{
    public Template itemGo = null!;
    public Node groupTrans = null!;

    private readonly List<Node> itemList = [];

    protected override void OnEnable()
    {
        foreach (var old in itemList)
            old.Destroy();
        // Without this the next opening would destroy the same rows again.
        itemList.Clear();
        foreach (var (weapon, damage) in GameInsideData.Instance.GetDamageDic)
        {
            var row = itemGo.Make(groupTrans);
            row.Get<UIDamageItem>()!.InitData(weapon, damage);
            itemList.Add(row);
        }
    }
}
