namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call GetSkillCollectData() => new(Op.GetSkillCollectData);

    /// <summary>Type 0 is the normal form of the weapon, 1 the red one, 2 both together.</summary>
    public static Call<ItemsReply> GetSkillCollectRewarrd(int fIndex, int type) =>
        new(Op.GetSkillCollectRewarrd, ("id", fIndex), ("type", type));
}
