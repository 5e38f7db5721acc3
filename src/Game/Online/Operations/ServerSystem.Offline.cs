namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<EarningsReply> OffLineShow() => new(Op.OffLineShow);

    public static Call<ItemsReply> OffLineGet() => new(Op.OffLineGet);

    /// <summary>Free after a video, else for stamina.</summary>
    public static Call<ItemsReply> OffLineFast(bool isVideo) => new(Op.OffLineFast, ("isFree", isVideo));
}
