using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tables;

/// <summary>What was done in a run, as tasks count it at its end. Game and server both go by it.</summary>
/// <param name="Region">This and the next two: the levels of the weapons that tasks ask for.</param>
public readonly record struct RunDeeds(bool IsWon, int Kills, int Bosses, int Region, int Rune, int Sword)
{
    public void Tell(Action<Enums.TaskOverAllType, int> count)
    {
        count(EnemyKill, Kills);
        count(EnemyKill_Boss, Bosses);
        count(Result_Success, IsWon ? 1 : 0);
        count(TovikSkill_Region, Region);
        count(TovikSkill_Rune, Rune);
        count(TovikSkill_Sword, Sword);
    }
}
