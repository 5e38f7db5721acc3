namespace Tovik.Tables;

/// <summary>The VIP levels.</summary>
public sealed class VIPLevelConfig : KeyedConfig<VIPLevelInfo>
{
    public override VIPLevelInfo? GetInfo(int sId) => base.GetInfo(Math.Min(sId, KeyCount));

    /// <summary>The level that so many points have reached; 0 for none.</summary>
    public int LevelAt(int points) => Rows.Where(row => row.f_exp <= points).Select(row => row.f_viplv).DefaultIfEmpty().Max();

    /// <summary>The value of a privilege; 0 without it.</summary>
    public int Privilege(int level, int kind)
    {
        if (level > 0 && GetInfo(level) is { } row)
            foreach (var privilege in row.f_privilege)
                if (privilege.id == kind)
                    return privilege.num;
        return 0;
    }
}
