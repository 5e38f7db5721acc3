using System.Numerics;

namespace Tovik.Game;

// How the hero enters a run: fresh, or as he was stored.
public sealed partial class Player
{
    private const float WeaponAfter = 0.3f;

    /// <summary>Enters a new run.</summary>
    public void InitData()
    {
        Enter();
        (curLevel, curExperienceValue) = (1, 0);
        nextLevelUpExperienceValue = ExpFor(1);
        IsDie = false;
        Stand();
        SetOutSoon();
        SetUpPerks();
        CreatePet();
        normalReviveNum = reviveNum = petSkillReviveNum = 0;
        CreateMushroom();
        BluePowerChange();
        WatchFirstFight();
    }

    /// <summary>Enters a run as he left it. His weapons are given back by whoever resumes the run.</summary>
    public void ParseInsideData(GameInsideData.PlayerInsideData data)
    {
        Enter();
        (curLevel, curExperienceValue, nextLevelUpExperienceValue) = (data.roleLevel, data.roleExp, data.nextRoleExp);
        IsDie = data.isDie;
        Stand();
        SetUpPerks();
        if (data.lasting != null)
        {
            m_Struct.Lasting = data.lasting;
            // The pet has drawn anew meanwhile, and that doesn't count.
            PlayWindow.Instance?.StartInitInfo();
        }
        CreatePet();
        (normalReviveNum, reviveNum, petSkillReviveNum) = (data.normalReviveNum, data.eqReviveNum, data.petSkillReviveNum);
        m_SpecialStruct.poison_mushroomNum = data.mushroomNumber;
        (m_Struct.curHp, m_Struct.powerUp_InsideTemp) = (data.curHp, data.powerUp);
        ShowHp();
        ShowProgress();
        CreateMushroom();
        BluePowerChange();
    }

    public void RecordInsideData(GameInsideData.PlayerInsideData data)
    {
        (data.roleLevel, data.roleExp, data.nextRoleExp) = (curLevel, curExperienceValue, nextLevelUpExperienceValue);
        data.curHp = (int)MathF.Round(m_Struct.curHp);
        (data.normalReviveNum, data.eqReviveNum, data.petSkillReviveNum) = (normalReviveNum, reviveNum, petSkillReviveNum);
        data.isDie = IsDie;
        data.mushroomNumber = m_SpecialStruct.poison_mushroomNum;
        data.powerUp = m_Struct.powerUp_InsideTemp;
        // What a pet has drawn is known also when it has drawn nothing, or it would draw again.
        data.lasting = PetDataMgr.Instance.GetFightingPetSkillList().Count > 0 || !m_Struct.Lasting.SequenceEqual(new PlayerStruct().Lasting) ? m_Struct.Lasting : null;
    }

    /// <summary>He has his options back, and now what perks had built up.</summary>
    public void GoOn()
    {
        // What they had added to his total for a while was not stored.
        FitHp();
        foreach (var perk in perks)
            perk.OnGoOn();
    }

    /// <summary>With his weapon, when the picture has opened.</summary>
    public void SetOutSoon() => Delay.DelayInvoke(this, SetOut, WeaponAfter, true);

    /// <summary>Shows the level that he brings along and fills its bar; a level that was due is taken now.</summary>
    private void ShowProgress()
    {
        PlayWindow.Instance?.RefreshLevel(curLevel);
        AddExperienceValue(0);
    }

    private void Enter()
    {
        StopRoutines();
        CreateHeroMode();
        Node.Position = Vector3.Zero;
        direction = Vector2.Zero;
        beVortexList.Clear();
        (isBeAttack, beAttackVelocity) = (false, Vector3.Zero);
        isPoison = isInvincible = isLightning = false;
        curRecoveryTimes = 0;
        SetMaterial(Enums.PlayerMaterialType.Normal);
        maxReviveNumber = GameInsideData.Instance.GetCurStageType == Enums.StageType.Normal ? 1 : 3;
    }

    private void Stand()
    {
        EnemyDropSpawner.Instance.CreateExp_Start();
        SupplyBoxSpawner.Instance.InitLimitData();
        UIDynamicEffectMgr.Instance?.CreatePlayerHP(Node);
        CrossAnimation(Enums.AnimationClipType.Idle);
        WeaponSys.Instance.InitData();
    }

    private void SetOut()
    {
        TakeStartingWeapon();
        var run = GameInsideData.Instance;
        if (run.GetCurStageType == Enums.StageType.Normal)
            UIDynamicEffectMgr.Instance?.ShowStageHintEffect(null, run.GetCurChapterId);
    }

    /// <summary>Cards that are dealt before the run go with it, so he may have it already.</summary>
    private void TakeStartingWeapon()
    {
        var (options, weapon) = (TovikOptionsMgr.Instance, TovikOptionsMgr.CarriedWeapon());
        if (options.GetSkillNumByType(weapon) > 0)
            return;
        options.ChooseTovikOption(weapon);
        if (weapon == (int)Enums.WeaponType.Club && m_WeaponStruct.club_LevelUpNum > 0)
            options.ChooseTovikOption(weapon);
    }
}
