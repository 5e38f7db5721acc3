using System.Numerics;

namespace Tovik.Game;

/// <summary>The hero of a run: walks where the stick points, takes hits, levels up and tells the weapons whom to aim at.</summary>
public sealed partial class Player : Component
{
    /// <summary>How near a gem must be before it flies to the hero.</summary>
    public float collectLength = 3;

    public Node? modeParent;

    private Body m_Rigibody = null!;
    private HeroSkinMode? skinMode;

    public static Player Instance
    {
        get => Global<Player>.Value!;
        private set => Global<Player>.Value = value;
    }

    public PlayerStruct m_Struct { get; private set; } = new();
    public WeaponAdditionStruct m_WeaponStruct { get; private set; } = new();
    public SpecialFieldStruct m_SpecialStruct { get; private set; } = new();

    public float colliderRadius { get; private set; } = 1.64f;

    /// <summary>The hero walks (true) or stands.</summary>
    public event Action<bool>? OnPlayerMoveState;

    /// <summary>An enemy died of a weapon, and where.</summary>
    public Action<int, Vector3>? OnEnemyDieWithWeaponId;

    /// <summary>The hero caught a boomerang.</summary>
    public Action? OnBoomerangBulletReturn;

    protected override void OnWake()
    {
        Instance = this;
        m_Rigibody = Get<Body>()!;
        colliderRadius = Get<Circle>()!.radius;
        OnEnemyDieWithWeaponId += OnWeaponKill;
    }

    protected override void OnEnable()
    {
        AttributeSkillMgr.Instance.OnLevelUpAttributeAction += LevelUpAttribute;
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += LevelUpWeapon;
    }

    protected override void OnDisable()
    {
        AttributeSkillMgr.Instance.OnLevelUpAttributeAction -= LevelUpAttribute;
        WeaponSkillManager.Instance.OnLevelUpWeaponAction -= LevelUpWeapon;
    }

    protected override void OnFrame()
    {
        if (IsDie || !GameManager.Instance.IsPlaying)
        {
            m_Rigibody.velocity = Vector3.Zero;
            return;
        }
        var delta = GameTime.Delta;
        Walk(delta);
        Recover(delta);
        foreach (var perk in perks)
            perk.OnFrame(delta);
        timerList.Frame(delta);
    }

    /// <summary>Puts the current hero's figure in place of the old one.</summary>
    public void CreateHeroMode()
    {
        skinMode?.Node.Destroy();
        skinMode = ItemModel.Make(PlayerDataMgr.Instance.curHeroId, modeParent ?? Node)!.Get<HeroSkinMode>()!;
        skinMode.InitHeroData(PlayerDataMgr.Instance.CurSkinId);
    }

    public void CrossAnimation(Enums.AnimationClipType type)
    {
        if (!IsDie)
            skinMode?.CrossAnimation(type);
        OnPlayerMoveState.Raise(type == Enums.AnimationClipType.Walk);
    }

    public void SetMaterial(Enums.PlayerMaterialType type) => skinMode?.SetMaterialByType(type);

    /// <summary>He is a spirit, or flesh again.</summary>
    public void SetPale(bool pale) => skinMode?.SetPale(pale);

    /// <summary>The field is being cleared.</summary>
    public void PlayerClear()
    {
        StopRoutines();
        flames?.On = false;
        PetBehaviour.Instance?.Node.On = false;
    }
}
