namespace Tovik.Protocol;

/// <summary>A VIP level's reward, and the gift that is sold there.</summary>
public enum VipGiftState
{
    Locked,
    Open,
    Taken,
}
