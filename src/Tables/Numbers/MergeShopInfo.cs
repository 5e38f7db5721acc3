namespace Tovik.Tables;

/// <summary>Something sold in the 2048 game.</summary>
public sealed record MergeShopInfo : IKeyedRow<MergeShopInfo>
{
    public int f_goods_id;
    public int f_goods_type; // 0 a video, else money
    public int f_cost; // what is bought with money
    public int f_time; // how often a day
    public List<ItemStrList> f_goods = [];
    public int f_nameid;

    public int Key => f_goods_id;

    public bool IsForVideo => f_goods_type == 0;

    public static MergeShopInfo Parse(Cells c) => new()
    {
        f_goods_id = c.Int(0),
        f_goods_type = c.Int(1),
        f_cost = c.Int(2),
        f_time = c.Int(3),
        f_goods = c.Groups<ItemStrList>(4),
        f_nameid = c.Int(5),
    };
}
