/*
 * Gives the shared counter its item, amount and number format, and passes on each change of the
 * shards while enabled; Appear runs before it begins to listen.
 */
namespace Tovik.Game;

/// <summary>The counter of the pet shards.</summary>
public sealed class UIPetPieceShow : CountingShow
{
    protected override int ItemId => PetShards.Id;

    protected override int Held => PetDataMgr.Instance.petPieceNum;

    protected override void OnEnable()
    {
        Appear();
        PetDataMgr.Instance.OnPetPieceRefreshAction += Change;
    }

    protected override void OnDisable() => PetDataMgr.Instance.OnPetPieceRefreshAction -= Change;

    protected override string Written(int number) => Common.ConvertIntToString(number);
}
