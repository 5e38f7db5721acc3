/*
 * Sorts pets for a list by one of two orders, dropping those without a table row, so the result
 * can be shorter than the input.
 */
namespace Tovik.Game;

/// <summary>In which order pets stand in a list.</summary>
public static class PetOrder
{
    public const int Quality = 1;
    public const int Locked = 2;

    public static List<PetRecord> Sort(IEnumerable<PetRecord> pets, int order = Quality)
    {
        var known = pets.Where(pet => pet.Row != null);
        // Anything but Locked sorts by quality; ties fall to formId, then level.
        var sorted = order == Locked
            ? known.OrderByDescending(pet => pet.isLocked).ThenByDescending(pet => pet.Row!.quality)
            : known.OrderByDescending(pet => pet.Row!.qualityIndex).ThenByDescending(pet => pet.isLocked);
        return [.. sorted.ThenByDescending(pet => pet.Row!.formId).ThenByDescending(pet => pet.lv)];
    }
}
