namespace Tovik.Protocol;

/// <summary>A pet: its own id, its row, its level.</summary>
/// <param name="curPetCoin">The shards that its levels have cost.</param>
/// <param name="isLock">1 or 0.</param>
/// <param name="skills">Its passive skills, in the order of the slots.</param>
public sealed record PetEntry(int id, int petId, int lv, int curPetCoin, int isLock, int quality, int qualityLevel, List<int> skills);
