namespace Tovik.Game;

// Pets and pet shards that are won.
public sealed partial class PetDataMgr
{
    public int petPieceNum;

    /// <summary>Pets that were won since the last list. They take up places before it shows them.</summary>
    public int addPetNum;

    public event Action? OnPetPieceRefreshAction;

    /// <summary>A pet was won that he hasn't looked at.</summary>
    public bool IsAddNewPet
    {
        get => AppData.Instance.isAddNewPet;
        set
        {
            if (IsAddNewPet == value)
                return;
            AppData.Instance.isAddNewPet = value;
            AppData.SaveData();
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        }
    }

    public void AddPetPiece(int num, string scene_id)
    {
        petPieceNum = Balances.Add(petPieceNum, num);
        TAStatisticsControl.Instance.DoStatistics_PetPieceChange(num, petPieceNum, scene_id);
        OnPetPieceRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>The pet itself arrives with the next list, which alone tells its id and its skills.</summary>
    public void AddPet(int petId, int num)
    {
        if (Tables._petConfig.GetInfo(petId) is { } pet)
            PlayerDataMgr.Instance.NewAvatarIdCheckIn(AvatarLock.PetForm, pet.formId);
        addPetNum += num;
        IsAddNewPet = true;
        Loads.Instance.FetchAgain(Op.GetPetData);
    }
}
