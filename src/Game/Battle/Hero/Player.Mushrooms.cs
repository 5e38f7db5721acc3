/*
 * Keeps one mushroom following another: eating raises the stored count, from which
 * GetPoisonAttribute derives the poison's power, and spawns the next until the limit.
 */
using System.Numerics;

namespace Tovik.Game;

// One hero eats mushrooms: each makes his poison stronger, and the next one waits somewhere else.
public sealed partial class Player
{
    private const int Mushroom = 219;
    private const int maxMushroomNum = 10;
    private static readonly Vector2 mushroomRamdonVec2 = new(80, 150);

    /// <summary>
    /// With no bonus to the limit, a count of 9 still allows one more and 10 ends it.
    /// </summary>
    private bool MayEatMushroom => m_SpecialStruct.poison_mushroomFlag && m_SpecialStruct.poison_mushroomNum < maxMushroomNum + m_SpecialStruct.poison_maxMushroomNum;

    public void CreateMushroom()
    {
        if (MayEatMushroom)
            EnemyDropSpawner.Instance.SpawnerDrop_Item(Mushroom, EnemyDropSpawner.Instance.RandomEnemyPos(mushroomRamdonVec2));
    }

    public void AddMushroomNumber()
    {
        if (!MayEatMushroom)
            return;
        m_SpecialStruct.poison_mushroomNum++;
        CreateMushroom();
    }

    /// <summary>
    /// The least spawn distance, 80, also serves as the limit here.
    /// </summary>
    public bool IsCheckMushroomOutDistance(Vector3 pos) => Vector3.Distance(pos, Node.Position) >= mushroomRamdonVec2.X;
}
