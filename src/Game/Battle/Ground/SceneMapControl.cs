/*
 * Keeps nine tiles, and three lengths of border in a corridor, around the hero by renumbering and
 * moving them instead of making new ones. LoadingMap comes first: it reads the stage, strews and
 * lays the tiles, and lets CreateBounds choose a box, strips or nothing. From then on OnFrame,
 * while the game is playing, looks for an outer tile or strip that the hero has reached and passes
 * its offset to MapItemChange or BoundsChange, which make it the new middle.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// The endless ground: nine tiles around the hero. When he steps onto an outer one, the tiles left behind move ahead of
/// him. Borders of a corridor travel with him in the same way.
/// </summary>
public sealed class SceneMapControl : Component
{
    private const int Rows = 3;

    public float mapSide = 200;
    public int stripLength = 200;
    public Ground floor = null!;
    public Template stripBoundsPrefab = null!;
    public Template boxBoundsPrefab = null!;

    private readonly List<PropBounds> stripBoundsList = [];
    private Node? boxBoundsGo;
    private Node? air;
    private StageInfo stageInfo = new();

    public static SceneMapControl Instance
    {
        get => Global<SceneMapControl>.Value!;
        private set => Global<SceneMapControl>.Value = value;
    }

    public List<MapItem> mapList { get; } = [];

    private static Vector3 Hero => Player.Instance.Node.Position;
    /// <summary>
    /// An extent of 0 or below leaves its axis open. With both axes open or both closed, neither
    /// corridor flag holds.
    /// </summary>
    private bool IsCorridorX => stageInfo is { bounds_x: <= 0, bounds_z: > 0 };
    private bool IsCorridorZ => stageInfo is { bounds_x: > 0, bounds_z: <= 0 };

    protected override void OnWake() => Instance = this;

    /// <summary>Lays the ground of a stage in place of the last one.</summary>
    public void LoadingMap(int chapterId, Enums.StageType type)
    {
        var tables = ConfigAssetsMgr.Instance;
        stageInfo = tables.StagesOf(type).GetInfo(chapterId)!;
        foreach (var tile in mapList)
            tile.Node.Destroy();
        mapList.Clear();
        var template = tables._mapItemListConfig.GetObject(stageInfo.templateName)!;
        // Every run begins at another spot.
        var chance = new Random(AppData.Instance.playerGameTimes * 100 + chapterId);
        for (var x = 0; x < Rows; x++)
            for (var z = 0; z < Rows; z++)
            {
                var tile = template.Make(Node).Get<MapItem>()!;
                tile.Strew(chance);
                tile.SetVector(x, z);
                Lay(tile, Vector3.Zero);
                mapList.Add(tile);
            }
        (floor.picture, floor.tint) = (mapList[0].picture, mapList[0].light);
        air?.Destroy();
        air = mapList[0].air?.Make(Node);
        CreateBounds();
    }

    /// <summary>Trees and stones make room for a boss, and come back after it.</summary>
    public void ShowHidSceneObstacle(bool flag)
    {
        foreach (var tile in mapList)
            tile.ShowHideObstacle(flag);
    }

    /// <summary>
    /// Works from stageInfo, so LoadingMap sets that first. Old strips and the old box both go, as
    /// the next stage may have another shape; open ground gets no borders.
    /// </summary>
    public void CreateBounds()
    {
        foreach (var strip in stripBoundsList)
            strip.Node.Destroy();
        stripBoundsList.Clear();
        boxBoundsGo?.Destroy();
        boxBoundsGo = null;
        if (stageInfo is { bounds_x: > 0, bounds_z: > 0 })
        {
            boxBoundsGo = boxBoundsPrefab.Make(Node);
            boxBoundsGo.Get<BoxBounds>()!.InitData(stageInfo.bounds_x, stageInfo.bounds_z);
        }
        else if (IsCorridorX || IsCorridorZ)
            for (var i = -1; i <= 1; i++)
                stripBoundsList.Add(Segment(i));
    }

    /// <summary>
    /// With mapSide 200 and the hero at x = 101, the middle tile is 101 away, while tile (2, 1) at
    /// x = 200 is 99 away, so MapItemChange gets 1, 0 and that tile's position. One shift ends the
    /// search, because the tiles have new places by then.
    /// </summary>
    public void UpdateCheckMapPos()
    {
        var at = Hero;
        foreach (var tile in mapList)
        {
            var away = Vector3.Abs(tile.Node.Position - at);
            tile.GetVector(out var x, out var z);
            if (away.X > mapSide / 2 || away.Z > mapSide / 2 || (x, z) == (1, 1))
                continue;
            MapItemChange(x - 1, z - 1, tile.Node.Position);
            return;
        }
    }

    public void UpateCheckBounds()
    {
        var direction = IsCorridorX ? Vector3.UnitX : Vector3.UnitZ;
        foreach (var strip in stripBoundsList)
        {
            if (MathF.Abs(Vector3.Dot(strip.Node.Position - Hero, direction)) > stripLength / 2f || strip.GetBoundsId() == 0)
                continue;
            BoundsChange(strip.GetBoundsId(), strip.Node.Position, direction);
            return;
        }
    }

    /// <summary>
    /// With x = 1, columns 0, 1, 2 become 2, 0, 1: the old column 0 jumps three tiles ahead and the
    /// others stay where they are. Adding Rows keeps the sum from falling below zero, where % would
    /// give a negative remainder.
    /// </summary>
    public void MapItemChange(int x, int y, Vector3 centerPos)
    {
        foreach (var tile in mapList)
        {
            tile.GetVector(out var column, out var row);
            tile.SetVector((column - x + Rows) % Rows, (row - y + Rows) % Rows);
            Lay(tile, centerPos);
        }
    }

    public void BoundsChange(int addValue, Vector3 centerPos, Vector3 direction)
    {
        foreach (var strip in stripBoundsList)
        {
            // Ids run from -1 to 1, so they are raised by 1 for the remainder and lowered again:
            // with addValue 1, ids -1, 0, 1 become 1, -1, 0.
            strip.SetBoundsId((strip.GetBoundsId() - addValue + 1 + Rows) % Rows - 1);
            strip.Node.Position = centerPos + direction * (stripLength * strip.GetBoundsId());
        }
    }

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        air?.Position = Hero;
        UpdateCheckMapPos();
        UpateCheckBounds();
    }

    private void Lay(MapItem tile, Vector3 centre)
    {
        tile.GetVector(out var x, out var z);
        tile.Node.Position = centre + new Vector3(x - 1, 0, z - 1) * mapSide;
    }

    /// <summary>One length of both borders of a corridor.</summary>
    private PropBounds Segment(int id)
    {
        var holder = Node.Add(new Node("Bounds"));
        var segment = holder.Add<PropBounds>();
        segment.SetBoundsId(id);
        holder.Position = (IsCorridorX ? Vector3.UnitX : Vector3.UnitZ) * (id * stripLength);
        var (edge, turn) = IsCorridorX ? (new Vector3(0, 0, stageInfo.bounds_z / 2f), 90) : (new Vector3(-stageInfo.bounds_x / 2f, 0, 0), 0);
        Strip(holder, edge, turn);
        // The second strip takes the opposite edge, half a circle from the first: 90 and -90, or 0
        // and 180.
        Strip(holder, -edge, IsCorridorX ? -90 : 180);
        return segment;
    }

    private void Strip(Node holder, Vector3 at, float turn)
    {
        var strip = stripBoundsPrefab.Make(holder);
        (strip.LocalPosition, strip.LocalRotation) = (at, Turn.About(turn));
    }
}
