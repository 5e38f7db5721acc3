/*
 * Shows what one slot holds and opens the fitting window: the list of candidates when empty, the
 * rune's dialog when taken. RefreshWearInfo stores the worn id, 0 for none, and the click and the
 * effect rely on it.
 */
namespace Tovik.Game;

/// <summary>A slot in which a rune is worn.</summary>
public sealed class UIRuneWearItem : Component
{
    public int positionId = 1;
    public UIRuneItem m_RuneItem = null!;
    public Node redPointGo = null!;

    private int m_OnlyId;

    private static RuneDataMgr Runes => RuneDataMgr.Instance;

    public void RefreshWearInfo()
    {
        m_OnlyId = Runes.GetWearByPosition(positionId);
        m_RuneItem.Node.On = m_OnlyId != 0;
        if (m_OnlyId != 0)
            m_RuneItem.InitData(m_OnlyId);
        redPointGo.On = Runes.CheckWearUpRedPoint(positionId);
    }

    public void WearUpTween(int onlyId)
    {
        // The news reaches all enabled slots, and just the one holding this rune bounces. Its
        // stored id must have been refreshed before the effect is raised.
        if (onlyId != 0 && onlyId == m_OnlyId)
            m_RuneItem.Bounce();
        redPointGo.On = Runes.CheckWearUpRedPoint(positionId);
    }

    public void Btn_OnShowExchangeTipClick()
    {
        if (m_OnlyId == 0)
            UIMgr.Instance.ShowTip(UITipId.RuneChange, positionId);
        else
            RuneDlg.Open(positionId, m_OnlyId);
    }

    protected override void OnEnable() => Runes.OnWearUpEffectAtion += WearUpTween;

    protected override void OnDisable() => Runes.OnWearUpEffectAtion -= WearUpTween;
}
