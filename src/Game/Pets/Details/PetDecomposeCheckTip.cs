namespace Tovik.Game;

/// <summary>Asks before a pet goes back to level 1, and says what that returns. The argument is its unique id.</summary>
public sealed class PetDecomposeCheckTip : UIScreen<int>
{
    public UIPetItem petItem = null!;
    public Text pieceNumText = null!;

    private int m_Id;

    public void Btn_OnDecomposeClick()
    {
        var (id, close) = (m_Id, IfSame(Hide));
        Claims.Take(this, ServerSystem.PetResetting(id), "PetDecompose", _ =>
        {
            PetDataMgr.Instance.ResettingPet(id);
            TAStatisticsControl.Instance.DoStatistics_PetResetting($"{id}");
        }, close).Else(this, close);
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int id)
    {
        m_Id = id;
        petItem.InitData(id);
        if (PetDataMgr.Instance.GetPetRecord(id) is { } pet)
            pieceNumText.text = Common.ConvertIntToString(ConfigAssetsMgr.Instance._petLevelConfig.Spent(pet.lv));
    }
}
