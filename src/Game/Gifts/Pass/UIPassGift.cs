namespace Tovik.Game;

/// <summary>A gift of a level on its cloud.</summary>
public sealed class UIPassGift : Component
{
    public UIAwardItem item = null!;
    public Node getGo = null!;

    /// <summary>It can be claimed: a light, and a button over the whole cloud.</summary>
    public Node finishGo = null!;
    public Node claimGo = null!;
    public Node lockedGo = null!;

    public void Show(AwardClassInfo award) => item.InitData(new() { itemId = award.itemId, number = award.number });

    public void Refresh(bool isReached, bool isTaken, bool isLocked)
    {
        (getGo.On, lockedGo.On) = (isTaken, isLocked);
        finishGo.On = claimGo.On = isReached && !isTaken && !isLocked;
    }
}
