namespace Tovik.Tables;

/// <summary>A VIP level with its gifts and privileges.</summary>
public sealed record VIPLevelInfo : IKeyedRow<VIPLevelInfo>
{
    // Privileges that others ask for, in percent.
    public const int BattleGold = 4;
    public const int BattleExperience = 5;

    public int f_viplv;
    public int f_exp;
    public List<ItemStrList> f_reward = [];
    public int f_gift_id;
    public List<ItemStrList> f_privilege = []; // a privilege and its value

    public int Key => f_viplv;

    public static VIPLevelInfo Parse(Cells c) => new()
    {
        f_viplv = c.Int(0),
        f_exp = c.Int(1),
        f_reward = c.Groups<ItemStrList>(2),
        f_gift_id = c.Int(3),
        f_privilege = c.Groups<ItemStrList>(4),
    };
}
