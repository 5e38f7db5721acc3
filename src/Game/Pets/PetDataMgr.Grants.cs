namespace Tovik.Game;

// Pets and pet shards that are won.
public sealed partial class PetDataMgr
{
    public int petPieceNum;

    /// <summary>Pets that were won since the last list. They take up cells before it shows them.</summary>
    public int addPetNum;

    public event Action? OnPetPieceRefreshAction;

    /// <summary>A pet was won that he hasn't looked at.</summary>
    public bool isAddNewPet => AppData.Instance.isAddNewPet;

    public void LoadingPetPiece(int num)
    {
        petPieceNum = num;
        OnPetPieceRefreshAction.Raise();
    }

    public void AddPetPiece(int num, string scene_id)
    {
        petPieceNum = Balances.Add(petPieceNum, num);
        TAStatisticsControl.Instance.DoStatistics_PetPieceChange(num, petPieceNum, scene_id);
        OnPetPieceRefreshAction.Raise();
    }

    /// <summary>The pet itself arrives with the next list.</summary>
    public void AddPet(int petId, int num)
    {
        if (ConfigAssetsMgr.Instance._petConfig.GetInfo(petId) is { } pet)
            PlayerDataMgr.Instance.NewAvatarIdCheckIn(AvatarLock.PetForm, pet.formId);
        addPetNum += num;
        AppData.Instance.isAddNewPet = true;
        AppData.SaveData();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
