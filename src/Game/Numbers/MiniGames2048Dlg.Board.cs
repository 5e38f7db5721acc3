using System.Numerics;

namespace Tovik.Game;

// The tiles and their moves. A move is decided at once; the slide only shows it, and the next one may cut it short.
public sealed partial class MiniGames2048Dlg
{
    private const int Edge = 4;
    private const int PercentOfOnes = 90;

    /// <summary>A new best tile is worth a fanfare from here on; the ones below come every day.</summary>
    private const int Remarkable = 6;

    private const float LeanBy = 16;

    public Touch2048 touch = null!;
    public Node cubeParent = null!;
    public Template cubeItem = null!;

    /// <summary>The hollows of the tray, row by row.</summary>
    public List<Image> cube_BGList = [];

    /// <summary>From the middle of a cell to that of the next.</summary>
    public float cellStep = 252;

    /// <summary>The tiles of a new board.</summary>
    public List<int> startNumList = [1, 1, 2];

    public Clip? slideClip;
    public Clip? bestClip;
    public Clip? lostClip;

    /// <summary>One for each level from 2 on, each higher than the one before.</summary>
    public List<Clip> mergeClips = [];
    public Node mother = null!;

    private readonly string[] pointStrList = [.. Enumerable.Range(0, Edge * Edge).Select(cell => $"{cell / Edge}-{cell % Edge}")];
    private readonly CubeItem?[] cells = new CubeItem?[Edge * Edge];
    private readonly List<CubeItem> cube_List = [];

    /// <summary>The tiles that grow in this move, in the order of their lines.</summary>
    private readonly List<CubeItem> growing = [];
    private bool isSliding;
    private int loudest;

    /// <summary>Nothing lies over the board, and no tile is being chosen.</summary>
    private bool IsOnTop => skillType == SkillType.No && World.Current.Pointer.Top(touch.Node.Area!.Middle)?.Node.Up<Touch2048>() == touch;

    /// <summary>Moves all tiles to one edge.</summary>
    public void CubeSlide(TouchDirection direction)
    {
        if (skillType != SkillType.No || direction == TouchDirection.None)
            return;
        FinishMove();
        if (!Data.CanMove)
        {
            noPowiTip.On = true;
            return;
        }
        var moves = false;
        for (var line = 0; line < Edge; line++)
            moves |= Plan(direction, line);
        if (moves)
        {
            isSliding = true;
            SoundSys.Instance?.PlayerSoundEffect(slideClip);
        }
        else
        {
            Lean(direction);
            CheckGameOver();
        }
    }

    private static int CellAt(TouchDirection direction, int line, int place) => direction switch
    {
        TouchDirection.Left => line * Edge + place,
        TouchDirection.Right => line * Edge + Edge - 1 - place,
        TouchDirection.Up => place * Edge + line,
        _ => (Edge - 1 - place) * Edge + line,
    };

    /// <summary>From the edge on each tile takes the next slot, or becomes one with its like in front of it; but no tile grows twice.</summary>
    private bool Plan(TouchDirection direction, int line)
    {
        var (slot, moves) = (0, false);
        CubeItem? front = null;
        for (var place = 0; place < Edge; place++)
        {
            var from = CellAt(direction, line, place);
            if (cells[from] is not { } tile)
                continue;
            cells[from] = null;
            if (front?.num == tile.num && tile.num < BoardTile.Highest)
            {
                tile.MoveInit(front.Cell, PlaceOf(front.Cell), front);
                growing.Add(front);
                (front, moves) = (null, true);
                continue;
            }
            var to = CellAt(direction, line, slot++);
            cells[to] = front = tile;
            if (to == from)
                continue;
            tile.MoveInit(to, PlaceOf(to), null);
            moves = true;
        }
        return moves;
    }

    /// <summary>Nothing can move that way: the tiles only push against the edge.</summary>
    private void Lean(TouchDirection direction)
    {
        cubeParent.Stop();
        cubeParent.Area!.Offset = Vector2.Zero;
        cubeParent.Motion().Real().OffsetTo(Touch2048.WayOf(direction) * LeanBy, 0.05f).OffsetTo(Vector2.Zero, 0.12f);
    }

    private void Slide()
    {
        if (!isSliding)
            return;
        var moves = false;
        foreach (var tile in cube_List)
            if (tile.moveBool && !Arrives(tile, RealTime.Delta))
                moves = true;
        if (!moves)
            Settle();
    }

    /// <summary>The slide jumps to its end.</summary>
    private void FinishMove()
    {
        if (!isSliding)
            return;
        foreach (var tile in cube_List)
            if (tile.moveBool)
                Arrives(tile, float.PositiveInfinity);
        Settle();
    }

    private bool Arrives(CubeItem tile, float seconds)
    {
        if (!tile.MoveIng(seconds))
            return false;
        if (tile.Into is not { } partner)
            return true;
        tile.Node.On = false;
        partner.AddNum();
        if (partner.num > loudest)
            SoundSys.Instance?.PlayerSoundEffect(mergeClips[(loudest = partner.num) - 2]);
        return true;
    }

    /// <summary>The move is over: the new tile comes, and the server hears of it.</summary>
    private void Settle()
    {
        (isSliding, loudest) = (false, 0);
        var report = new Synthesis2048Data();
        var from = new Node[growing.Count];
        for (var i = 0; i < from.Length; i++)
        {
            report.level.Add(growing[i].num);
            report.nowScore += growing[i].num - 1;
            from[i] = cube_BGList[growing[i].Cell].Node;
        }
        if (growing.MaxBy(static tile => tile.num) is { } best && best.num > AppData.Instance.maxLv2048)
        {
            AppData.Instance.maxLv2048 = best.num;
            if (best.num >= Remarkable)
                Cheer(best);
        }
        CreaterCubeOne();
        // The points of each rise over the tile above it.
        foreach (var tile in growing.OrderBy(static tile => tile.Cell))
            tile.CoverNeighbours();
        growing.Clear();
        Data.Report(report, won => Fly(won, from));
    }

    private void Cheer(CubeItem best)
    {
        best.Shine();
        SoundSys.Instance?.PlayerSoundEffect(bestClip);
        mother.Stop();
        mother.Motion().Real().ScaleTo(1.25f, 0.15f).ScaleTo(1, 0.35f).Ease(Ease.OutBounce);
    }

    /// <summary>Each reward flies from the cell of its own merge.</summary>
    private void Fly(List<Item> won, Node[] from)
    {
        if (!Running)
            return;
        for (var i = 0; i < won.Count && i < from.Length; i++)
            if (won[i].id > 0)
                UIDynamicEffectMgr.Instance.CreateCurrencyEffect(won[i].id, from[i]);
    }

    private Vector2 PlaceOf(int cell) => new((cell % Edge - (Edge - 1) / 2f) * cellStep, ((Edge - 1) / 2f - cell / Edge) * cellStep);

    private CubeItem Put(int cell, int level)
    {
        var tile = cube_List.Find(static tile => !tile.Node.On);
        if (tile == null)
            cube_List.Add(tile = cubeItem.Make(cubeParent).Get<CubeItem>()!);
        tile.Init(cell, PlaceOf(cell), level);
        return cells[cell] = tile;
    }

    private void Remove(CubeItem tile)
    {
        cells[tile.Cell] = null;
        tile.Node.On = false;
    }

    private void Clear()
    {
        foreach (var tile in cube_List)
            tile.Node.On = false;
        Array.Clear(cells);
        growing.Clear();
        isSliding = false;
    }

    /// <summary>The board as it was left, or a new one.</summary>
    private void StartRNList()
    {
        Clear();
        var save = AppData.Instance;
        for (var i = 0; i < save.miniGames2048_PointStrList.Count; i++)
            if (Array.IndexOf(pointStrList, save.miniGames2048_PointStrList[i]) is >= 0 and var cell && cells[cell] == null)
                Put(cell, Math.Clamp(save.miniGames2048_NumList.ElementAtOrDefault(i), 1, BoardTile.Highest));
        if (save.miniGames2048_PointStrList.Count == 0)
            Deal();
    }

    private void Deal()
    {
        Clear();
        foreach (var level in startNumList)
            Put(FreeCell(), level).Appear();
        AddAppData();
    }

    private int FreeCell()
    {
        var left = Rand.Int(0, cells.Count(static tile => tile == null));
        return Array.FindIndex(cells, tile => tile == null && left-- == 0);
    }

    private void CreaterCubeOne()
    {
        Put(FreeCell(), Rand.Percent(PercentOfOnes) ? 1 : 2).Appear();
        AddAppData();
    }

    private void AddAppData()
    {
        var (points, levels) = (new List<string>(cells.Length), new List<int>(cells.Length));
        for (var cell = 0; cell < cells.Length; cell++)
            if (cells[cell] is { } tile)
            {
                points.Add(pointStrList[cell]);
                levels.Add(tile.num);
            }
        (AppData.Instance.miniGames2048_PointStrList, AppData.Instance.miniGames2048_NumList) = (points, levels);
        AppData.SaveData();
    }

    /// <summary>A full board on which no two neighbours are alike is lost.</summary>
    private void CheckGameOver()
    {
        for (var cell = 0; cell < cells.Length; cell++)
            if (cells[cell] is not { } tile || tile.num < BoardTile.Highest &&
                (cell % Edge < Edge - 1 && cells[cell + 1]?.num == tile.num || cell / Edge < Edge - 1 && cells[cell + Edge]?.num == tile.num))
                return;
        if (gameOver.On)
            return;
        gameOver.On = true;
        SoundSys.Instance?.PlayerSoundEffect(lostClip);
    }
}
