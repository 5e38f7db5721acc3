/*
 * Gives names to the numbers of a run's weapons, attributes, stages, props and animations. A
 * member without a value takes the one before it plus one, so inserting or reordering such members
 * shifts the numbers that follow.
 */
namespace Tovik.Tables;

// What happens in a run. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    public enum WeaponType
    {
        Boomerang = 1, Rocket = 2, Thunder = 3, Gun = 4, SurroundGuard = 5, Region = 6, BurnBottle = 7, BoringCrown = 8,
        Bible = 9, BurstSeed = 10, BlackHole = 11, Cross = 12, Bow = 13, Club = 14, Sickle = 15, Tornado = 16, Tentacle = 17,
        GunOrigin = 18, MagicalSpell = 19, Kunai = 20, FootBall = 21, AbyssStaff = 22, BoomBoom = 23, LightningMace = 24,
        SpearSwordArrow = 25, KnifeFast = 26, MirrorChain = 27,
    }

    public enum AttributeType
    {
        AddPower = 101, AddDistance = 102, AddCd = 103, AddExpDistance = 104, AddHp = 105, AddResistance = 106, AddKeepTime = 107,
        AddBulletSpeed = 108, AddHpTimes = 109, AddSpeed = 110, AddCritical = 111,
    }

    /// <summary>
    /// Joins WeaponType (1 to 27) and AttributeType (101 to 111) under the same names and numbers,
    /// and adds RecoveryHp at 1001. A change to one of those enums has to be repeated here, or a
    /// cast between them no longer lands on the same name: 14 is Club in both, 105 is AddHp in
    /// both.
    /// </summary>
    public enum TovikOptionsType
    {
        Boomerang = 1, Rocket = 2, Thunder = 3, Gun = 4, SurroundGuard = 5, Region = 6, BurnBottle = 7, BoringCrown = 8,
        Bible = 9, BurstSeed = 10, BlackHole = 11, Cross = 12, Bow = 13, Club = 14, Sickle = 15, Tornado = 16, Tentacle = 17,
        GunOrigin = 18, MagicalSpell = 19, Kunai = 20, FootBall = 21, AbyssStaff = 22, BoomBoom = 23, LightningMace = 24,
        SpearSwordArrow = 25, KnifeFast = 26, MirrorChain = 27, AddPower = 101, AddDistance = 102, AddCd = 103,
        AddExpDistance = 104, AddHp = 105, AddResistance = 106, AddKeepTime = 107, AddBulletSpeed = 108, AddHpTimes = 109,
        AddSpeed = 110, AddCritical = 111, RecoveryHp = 1001,
    }

    /// <summary>
    /// The unnumbered members start at 0, so the challenges are 1 to 3.
    /// </summary>
    public enum StageType
    {
        Normal, Challenge_One, Challenge_Two, Challenge_Three, DailyChallenge = 101, BoxStage = 201, SeasonRank = 301,
    }

    public enum StoryType { GameStart = 1, FirstSkillSelect, LastBoss_Enter, LastBoss_Die }

    public enum PropType
    {
        Magent = 0, Bomb = 1, TreasureBox = 2, Chicken = 3, Gold = 4, Sprint = 5, IceBlock = 6, Flames = 7, Meteorite = 8,
        Mushroom = 9, MagicWater = 10,
    }

    public enum PlayerMaterialType { Normal, Lighting, Invincible }

    public enum AnimationClipType { Idle, Walk, Attack, Show }
}
