/*
 * Draws one relic as a cell of the relic page. InitData sets what stays the same and has to run
 * first; Refresh then draws level, shards, lock and red point from AltarDataMgr. A tap either
 * unlocks the relic at once or opens RelicsShowTip.
 */
namespace Tovik.Game;

/// <summary>A relic of the lists, with its level or its shards. One that can be unlocked trembles, and a tap does it.</summary>
public sealed class UIRelicsItem : ItemFace
{
    public Text levelText = null!;
    public Image shardFill = null!;
    public Node activeGo = null!;
    public Node passiveGo = null!;
    public Node wornGo = null!;
    public Node lockGo = null!;
    public Node redPointGo = null!;

    public int RelicsId { get; private set; }

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    /// <summary>
    /// The lock is tested as well, since the red point check is also true for an owned relic that
    /// can be raised.
    /// </summary>
    private bool CanUnlock => !Altar.GetRelicsRecord(RelicsId).isUnlocked && Altar.CheckRelicsLevelUpRedPoint(RelicsId);

    public void InitData(int relicsId)
    {
        RelicsId = relicsId;
        Node.Name = $"Relic_{relicsId}";
        ShowItem(relicsId);
        activeGo.On = Altar.RowOf(relicsId).type == Enums.RelicsType.Active;
        passiveGo.On = !activeGo.On;
    }

    public void Refresh()
    {
        var (record, price) = (Altar.GetRelicsRecord(RelicsId), Altar.PriceOf(RelicsId));
        var held = price == null ? 0 : CurrencyMgr.Instance.GetTokensById(price.itemId);
        // A null price means an unlocked relic at its last level, so the shard text, used for
        // locked ones, relies on a price.
        levelText.text = record.isUnlocked ? "Lv." + record.lv : $"{held}/{price!.number}";
        // The cast avoids integer division: 5 shards of 10 fill 0.5. At the last level the bar is
        // full.
        shardFill.fill = price == null ? 1 : (float)held / price.number;
        wornGo.On = record.slotId > 0;
        lockGo.On = !record.isUnlocked;
        // A relic ready to be unlocked is already drawn in full colour, like an owned one.
        loadImage.color = iconImage.color = record.isUnlocked || CanUnlock ? Color.White : new(0.5f, 0.47f, 0.6f);
        loadImage.Get<Animator>()!.Enabled = CanUnlock;
        RedPointRefresh();
    }

    public void RedPointRefresh() => redPointGo.On = Altar.CheckRelicsLevelUpRedPoint(RelicsId);

    public void Btn_OnShowClick()
    {
        if (CanUnlock)
            AltarRequests.Unlock(RelicsId);
        else
            RelicsShowTip.Open(RelicsId, RelicView.List);
    }
}
