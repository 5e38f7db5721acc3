using System.Numerics;

namespace Tovik.Core;

/// <summary>A ring of cards: one in the middle, its neighbours smaller and paler beside it.</summary>
public sealed class LoopScrollView : Component
{
    private const float Gap = 10;

    /// <summary>The card in the middle.</summary>
    private int curIndex;

    private readonly List<LoopScrollViewItem> m_List = [];

    /// <summary>Where the slots are, from left to right.</summary>
    private readonly List<Vector2> slots = [];

    public int GetCurIndex() => curIndex;

    public void InitList(List<Node> list, float width)
    {
        curIndex = list.Count / 2;
        m_List.Clear();
        slots.Clear();
        for (var i = 0; i < list.Count; i++)
        {
            slots.Add(new((width + Gap) * (i - curIndex), 0));
            var item = list[i].Get<LoopScrollViewItem>() ?? list[i].Add<LoopScrollViewItem>();
            m_List.Add(item);
            var (scale, alpha) = LookOf(i, list.Count, 0.6f);
            item.Put(i, slots[i], scale, alpha);
        }
    }

    public void Btn_OnLeftClick() => Turn(-1);

    public void Btn_OnRightClick() => Turn(1);

    /// <summary>Moves every card by one slot; the one at the end comes back at the beginning.</summary>
    private void Turn(int way)
    {
        var count = m_List.Count;
        if (count == 0)
            return;
        curIndex = (curIndex - way + count) % count;
        for (var i = 0; i < count; i++)
        {
            var slot = m_List[i].index + way;
            var last = slot < 0 || slot >= count;
            slot = (slot + count) % count;
            var (scale, alpha) = LookOf(i, count, 0.7f);
            m_List[i].MoveNew(slot, slots[slot], scale, alpha, last);
        }
    }

    private (float Scale, float Alpha) LookOf(int card, int count, float beside) =>
        card == curIndex ? (1, 1) : CheckIndex(curIndex, card, count) ? (0.8f, beside) : (0.7f, 0.4f);

    private static bool CheckIndex(int cIndex, int iIndex, int remainder) =>
        iIndex == (cIndex + 1) % remainder || iIndex == (cIndex - 1 + remainder) % remainder;
}
