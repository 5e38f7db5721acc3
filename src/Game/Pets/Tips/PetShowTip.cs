namespace Tovik.Game;

/// <summary>A pet that is on offer or among the rewards. The argument is its row.</summary>
public sealed class PetShowTip : UIScreen<int>
{
    public UIPetCard card = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int petId)
    {
        if (ConfigAssetsMgr.Instance._petConfig.GetInfo(petId) is { } row)
            card.ShowNew(row);
    }
}
