namespace Tovik.Protocol;

/// <summary>The purchases of stamina that are left today.</summary>
public sealed record StaminaPurchasesReply(int buyStrengthAdCnt, int buyDiamondCnt) : Reply;
