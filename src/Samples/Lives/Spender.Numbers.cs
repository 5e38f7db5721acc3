using Tovik.Server;

namespace Tovik.Samples;

// The number board: he plays until its energy is gone.
public sealed partial class Spender
{
    /// <summary>With a tile of level 8 his board is full sooner or later.</summary>
    private const int TilesOfABoard = 1 << 7;

    private void PlayBoard()
    {
        foreach (var goods in tables._MergeShopConfig.Rows.Where(goods => goods.IsForVideo))
            Do(Op.BuyAD2048, new { goodsId = goods.f_goods_id });
        var tiles = 0;
        Repeat(() => Do(Op.Synthesis2048, Move(++tiles)));
        foreach (var goal in tables._MergeConfig.Rows.Where(goal => goal.Done(me.Of<NumberBoard>().dayScore, me.Of<NumberBoard>().maxLevel) >= goal.f_value).ExceptBy(me.Of<NumberBoard>().claimed, goal => goal.f_index))
            Do(Op.Task2048, new { mission = goal.f_mission, taskId = goal.f_taskid });
    }

    /// <summary>Each move brings a tile, and like ones in a binary number two that are alike make the next.</summary>
    private static object Move(int tiles)
    {
        List<int> level = [];
        for (var left = tiles % TilesOfABoard; left > 0 && left % 2 == 0; left /= 2)
            level.Add(level.Count + 2);
        return new { level, nowScore = level.Sum(tile => tile - 1), score = 0 };
    }
}
