using System.Numerics;

namespace Tovik.Game;

/// <summary>A field on which any weapon can be tried at any level, among enemies that keep coming and a hero who can't fall.</summary>
public sealed class ShootingRange : Component
{
    private const float FirstShow = 0.5f;
    private const float Near = 22;
    private const float Far = 44;

    public Enums.WeaponType weapon = Enums.WeaponType.GunOrigin;
    public int level = 1;

    /// <summary>How many enemies there are at any time, and of which kind.</summary>
    public int enemies = 40;
    public int enemyId = 1;

    /// <summary>Their HP against that of the first stage.</summary>
    public float toughness = 1;

    /// <summary>Cards that are dealt as soon as it opens.</summary>
    public int picks;

    /// <summary>Hits count. He still gets up each time.</summary>
    public bool isMortal;

    public Text nameText = null!;

    private Template? template;

    /// <summary>Until he is given others, he has his own perks.</summary>
    private Loadout? loadout;

    /// <summary>Leaves the hero with nothing but this weapon and his perks.</summary>
    public void Arm(Enums.WeaponType type, int toLevel)
    {
        (weapon, level) = (type, toLevel);
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.AddWandmasterSkillLevel([7, 8, 9, 10]);
        WeaponSys.Instance.InitData();
        Dress();
        for (var i = 0; i < toLevel; i++)
            TovikOptionsMgr.Instance.ChooseTovikOption((int)type);
        nameText.text = $"{TovikOptionsMgr.Instance.GetTovikOptionStr((int)type).name} {toLevel}";
    }

    public void Wear(Loadout perks)
    {
        loadout = perks;
        Arm(weapon, level);
    }

    public void Btn_OnWeaponClick(int step)
    {
        var types = WeaponSys.Instance.Types;
        Arm(types[(types.IndexOf(weapon) + step + types.Count) % types.Count], level);
    }

    public void Btn_OnLevelClick(int step) => Arm(weapon, Math.Clamp(level + step, 1, WeaponSkillManager.Instance.config.MaxLevel(weapon)));

    public void Btn_OnCardsClick() => UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, Math.Max(1, picks));

    /// <summary>A new run, for what the hero only takes up as one begins.</summary>
    public void Restart()
    {
        StopRoutines();
        template = null;
        GameInsideData.Instance.ClearScene();
        OnStart();
    }

    protected override void OnStart()
    {
        GameInsideData.Instance.InitData(1, Enums.StageType.Normal);
        UIMgr.Instance.ChangeWindow(UIWindowID.None);
        // The hero takes up his own weapon first.
        Delay.DelayInvoke(this, Open, FirstShow, true);
    }

    protected override void OnFrame()
    {
        if (template == null)
            return;
        var hero = Player.Instance;
        if (!isMortal)
            hero.m_Struct.curHp = hero.m_Struct.GetTotalHp();
        if (EnemySpawnerMgr.Instance.m_enemyList.Count >= enemies)
            return;
        var place = hero.Node.Position + Vector3.Transform(new(0, 0, Rand.Float(Near, Far)), Turn.About(Rand.Float(0, 360)));
        EnemySpawnerMgr.Instance.SpawnEnemy(template, toughness, 1, 1, enemyId, place, EnemySpawnerMgr.SpawnerType.Normal);
    }

    private void Dress()
    {
        var hero = Player.Instance;
        WeaponSkillManager.Instance.CdReduction_Pet(0);
        hero.TakeUp(loadout ?? Loadout.Owned(Enums.StageType.Normal));
        hero.perks.Add(new EndlessRevive());
        hero.CreateMushroom();
        hero.BluePowerChange();
        // Cards only come when they are asked for.
        hero.m_Struct.exp_skin = -1 - hero.m_Struct.exp_StartAdd;
    }

    private void Open()
    {
        template = ConfigAssetsMgr.Instance._enemyListConfig.GetObject(ConfigAssetsMgr.Instance._enemyConfig[enemyId].name);
        Arm(weapon, level);
        if (picks > 0)
            Btn_OnCardsClick();
    }
}
