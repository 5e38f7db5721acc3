namespace Tovik.Protocol;

/// <summary>Goods of an event raffle.</summary>
/// <param name="num">How often they were bought.</param>
/// <param name="receive">Goods for a video are taken.</param>
public sealed record EventRaffleGoods(int id, int num, bool receive);
