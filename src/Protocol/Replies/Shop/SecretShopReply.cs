namespace Tovik.Protocol;

/// <summary>What the merchant of the secret shop still has.</summary>
public sealed record SecretShopReply(List<SecretGoodsEntry> shopList) : Reply;
