namespace Tovik.Game;

/// <summary>What a cell in the list of a merge dialog says beside its piece. It takes the tap.</summary>
public sealed class UIComposeMarks : Component
{
    public Node maskGo = null!;
    public Node lockedGo = null!;
    public Node selectedGo = null!;
    public Node onWearGo = null!;
    public Node redPointGo = null!;
    public int m_OnlyId;

    public void Show(int onlyId, bool isWorn, bool isPicked, bool isLocked, bool isReady)
    {
        m_OnlyId = onlyId;
        onWearGo.On = isWorn;
        selectedGo.On = isPicked;
        lockedGo.On = isLocked;
        maskGo.On = isPicked || isLocked;
        redPointGo.On = isReady;
    }

    public void Btn_OnSelectClick() => Node.Up<ComposeBench>()!.Toggle(m_OnlyId);
}
