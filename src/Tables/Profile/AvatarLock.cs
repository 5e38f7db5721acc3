namespace Tovik.Tables;

/// <summary>What an avatar or frame may wait for.</summary>
public static class AvatarLock
{
    public const int Item = 1;
    public const int VipLevel = 2;
    public const int Stage = 3;
    public const int PetForm = 4;
}
