namespace Tovik.Game;

/// <summary>A pet that the player owns.</summary>
public sealed class PetRecord
{
    /// <summary>What the server calls this very pet.</summary>
    public int id;

    /// <summary>Its row, and its item.</summary>
    public int petId;
    public int lv = 1;

    /// <summary>The shards that its levels have cost.</summary>
    public int pieceNum;
    public bool isLocked;

    /// <summary>Its passive skills, as rows of their table, in the order of the slots.</summary>
    public List<int> skillList = [];

    public PetInfo? Row => ConfigAssetsMgr.Instance._petConfig.GetInfo(petId);

    public int Power => Row?.Power(lv) ?? 0;

    public static PetRecord Of(PetEntry entry) => new()
    {
        id = entry.id,
        petId = entry.petId,
        lv = entry.lv,
        pieceNum = entry.curPetCoin,
        isLocked = entry.isLock == 1,
        skillList = [.. entry.skills],
    };
}
