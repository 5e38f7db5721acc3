namespace Tovik.Tables;

// Pets. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    public enum PetSkillType { ThunderFire = 301, WrongLocked, Icicle, WaveCrash, FireColumn }

    public enum PetAddAttributeType { Speed = 201, Recovery, Critical, CriticalDamage, Dodge, Seckill, CD }
}
