/*
 * Delivers crates at a fixed interval while the game is played, and keeps the list of those that
 * stand. A delivery collects the free cells around the hero in FindFree, draws some at random and
 * fills them through Put. Weapons ask for crates by distance, and a broken crate comes back
 * through RemoveBox, which also frees its cell. InitLimitData should run before the first delivery
 * of a stage, as the borders are 0 until then and 0 means no border.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Puts crates on a grid around the hero and tells weapons which of them they can reach.</summary>
public sealed class SupplyBoxSpawner : Component
{
    /// <summary>The cell of the grid on which a crate stands.</summary>
    public readonly record struct GridPoint(int point_x, int point_z);

    /// <summary>
    /// Distance between neighbouring cells, in whole units; crates stand on multiples of it.
    /// </summary>
    public int gridSide = 30;

    /// <summary>Seconds from one delivery to the next.</summary>
    public float interval = 10;
    public int number_min;

    /// <summary>Never reached.</summary>
    public int number_max = 5;
    public int gride_x_num = 3;
    public int gride_z_num = 5;
    public Template prefab = null!;

    private readonly List<Node> boxList = [];
    private readonly List<Node> tempRadiusList = [];
    private readonly List<GridPoint> free = [];
    private float curCountDownTime;
    private int bounds_x;
    private int bounds_z;

    public static SupplyBoxSpawner Instance
    {
        get => Global<SupplyBoxSpawner>.Value!;
        private set => Global<SupplyBoxSpawner>.Value = value;
    }

    /// <summary>What new crates hold.</summary>
    public int probabilityId { get; set; } = 408;

    protected override void OnWake() => Instance = this;

    /// <summary>Takes the borders of the run's stage.</summary>
    public void InitLimitData()
    {
        var run = GameInsideData.Instance;
        var stage = ConfigAssetsMgr.Instance.StagesOf(run.GetCurStageType).GetInfo(run.GetCurChapterId)!;
        (bounds_x, bounds_z) = (stage.bounds_x, stage.bounds_z);
    }

    public void InitProbabilityId(int id) => probabilityId = id;

    /// <summary>
    /// This is the live list: breaking a crate changes it, so it must not be walked with foreach
    /// while crates break.
    /// </summary>
    public List<Node> GetAllBoxList() => boxList;

    /// <summary>
    /// Returns the same list at each call, so a result holds until the next one. Crates may break
    /// while it is walked, because RemoveBox changes boxList alone.
    /// </summary>
    public List<Node> GetRadiusBoxList(Vector3 center, float radius)
    {
        tempRadiusList.Clear();
        foreach (var box in boxList)
            if (Vector3.DistanceSquared(box.Position, center) <= radius * radius)
                tempRadiusList.Add(box);
        return tempRadiusList;
    }

    /// <summary>The nearest crate within the radius, unless the given object is nearer.</summary>
    public Node? GetMoreNearBox(Vector3 center, float radius, Node? go)
    {
        // The given object sets the distance to beat: at 6 units with a radius of 10, a crate must
        // be within 6, and a tie goes to the crate. An object beyond the radius is still returned
        // if no crate is inside it.
        var (nearest, least) = (go, go == null ? radius * radius : MathF.Min(radius * radius, Vector3.DistanceSquared(go.Position, center)));
        foreach (var box in boxList)
        {
            var distance = Vector3.DistanceSquared(box.Position, center);
            if (distance <= least)
                (nearest, least) = (box, distance);
        }
        return nearest;
    }

    public void RemoveBox(Node box)
    {
        boxList.Remove(box);
        PoolManager.Instance.RecycleObject(box);
    }

    /// <summary>
    /// Crates go back to the pool unbroken and drop nothing.
    /// </summary>
    public void ClearList()
    {
        for (var i = boxList.Count - 1; i >= 0; i--)
            PoolManager.Instance.RecycleObject(boxList[i]);
        boxList.Clear();
    }

    protected override void OnFrame()
    {
        // Time adds up only while the game is played, because the first test ends the condition
        // before the sum.
        if (!GameManager.Instance.IsPlaying || (curCountDownTime += GameTime.Delta) < interval)
            return;
        curCountDownTime = 0;
        Spawner();
    }

    private void Spawner()
    {
        // With the default 0 and 5 this gives 0 to 4 crates, and fewer if free cells run out.
        var count = Rand.Int(number_min, number_max);
        FindFree(Player.Instance.Node.Position);
        for (; count > 0 && free.Count > 0; count--)
        {
            var cell = Rand.Int(0, free.Count);
            Put(free[cell]);
            // A drawn cell leaves the list, so one delivery cannot put two crates on it.
            free.RemoveAt(cell);
        }
    }

    private void Put(GridPoint cell)
    {
        var box = PoolManager.Instance.GetObject(prefab, Node);
        box.Position = new(cell.point_x, 0, cell.point_z);
        box.Get<SupplyBox>()!.InitData(cell, probabilityId);
        boxList.Add(box);
    }

    /// <summary>The cells on the rim of a block around the hero on which nothing stands yet.</summary>
    private void FindFree(Vector3 hero)
    {
        free.Clear();
        // The block is centred on the grid point nearest to the hero, not on the hero himself.
        var (middleX, middleZ) = (CalculatePoint(hero.X), CalculatePoint(hero.Z));
        for (var i = 0; i < gride_x_num; i++)
            for (var j = 0; j < gride_z_num; j++)
            {
                // Skips the inside of the block, so that crates don't appear right at the hero.
                // The default 3 by 5 block leaves 12 of its 15 cells.
                if (i > 0 && i < gride_x_num - 1 && j > 0 && j < gride_z_num - 1)
                    continue;
                // With 5 cells the offsets run from -2 to 2, so from -60 to 60 at a side of 30. An
                // even number leans to the positive side: 4 gives -1 to 2.
                var cell = new GridPoint(middleX + gridSide * (i - (gride_x_num - 1) / 2), middleZ + gridSide * (j - (gride_z_num - 1) / 2));
                if (IsWithin(cell.point_x, bounds_x) && IsWithin(cell.point_z, bounds_z) && !IsTaken(cell))
                    free.Add(cell);
            }
    }

    private bool IsTaken(GridPoint cell)
    {
        foreach (var box in boxList)
            if (box.Get<SupplyBox>()!.GetPoint() == cell)
                return true;
        return false;
    }

    /// <summary>
    /// The extent is the full width around 0: 100 allows -50 to 50. Zero or less sets no limit.
    /// </summary>
    private static bool IsWithin(int at, int extent) => extent <= 0 || Math.Abs(at) <= extent / 2f;

    /// <summary>
    /// Rounds to the nearest multiple of gridSide, halves away from zero: at 30, 44 gives 30, 45
    /// gives 60 and -45 gives -60. Equal cells thus have equal whole numbers, which IsTaken relies
    /// on.
    /// </summary>
    private int CalculatePoint(float point) => (int)MathF.Round(point / gridSide, MidpointRounding.AwayFromZero) * gridSide;
}
