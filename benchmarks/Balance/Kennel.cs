namespace Tovik.Benchmarks;

/// <summary>What the pets' attacks deal at their five levels, alone on the shooting range and with the hero's attack as power.</summary>
internal static class Kennel
{
    private const int Rounds = 4;

    /// <summary>The strongest of all against the weakest, at the same level.</summary>
    private const float Widest = 2;

    /// <summary>False when one is far behind the others.</summary>
    public static bool Measure()
    {
        Console.WriteLine("Damage a second of the pets' attacks, from Green to Red");
        var pets = ConfigAssetsMgr.BuiltIn._petConfig.Rows.Where(pet => pet.childQua == 0).ToList();
        var rounds = new float[pets.Count * Rounds];
        Parallel.For(0, rounds.Length, i => rounds[i] = Armoury.Dealt(i % Rounds + 1, range => Send(range, pets[i / Rounds])));
        var dealt = rounds.Chunk(Rounds).Select(same => same.Average()).Zip(pets).ToList();
        foreach (var pet in dealt.GroupBy(row => row.Second.formId))
            Console.WriteLine($"{pet.First().Second.name,-16}{string.Concat(pet.Select(row => $"{row.First,7:0}"))}");
        var unequal = dealt.GroupBy(row => row.Second.quality).Where(level => level.Max(row => row.First) > level.Min(row => row.First) * Widest).ToList();
        foreach (var level in unequal)
            Console.WriteLine($"{level.Key}: {level.MaxBy(row => row.First).Second.name} deals more than {Widest} times as much as {level.MinBy(row => row.First).Second.name}");
        return unequal.Count == 0;
    }

    /// <summary>The hero has no weapon, so that only the pet fights.</summary>
    private static void Send(ShootingRange range, PetInfo pet)
    {
        range.level = 0;
        PetBehaviour.Instance!.Come(Player.Instance.Node, pet, Player.Instance.m_Struct.GetAttackPower());
    }
}
