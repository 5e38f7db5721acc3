using System.Numerics;
using Tovik.Game.Core;
using Tovik.Game.Data;
using Tovik.Game.Progression;

namespace Tovik.Game.Battle;

// How the hero enters a run: fresh, or as he was stored.
public sealed partial class Player
{
    private const float WeaponAfter = 0.3f;
    private const int FirstWeapon = (int)Enums.TovikOptionsType.GunOrigin;

    /// <summary>Enters a new run.</summary>
    public void InitData()
    {
        Enter();
        (curLevel, curExperienceValue) = (1, 0);
        nextLevelUpExperienceValue = ExpFor(1);
        IsDie = false;
        Stand();
        Delay.DelayInvoke(this, TakeStartingWeapon, WeaponAfter, true);
        SetUpPerks();
        normalReviveNum = reviveNum = petSkillReviveNum = 0;
        BluePowerChange();
    }

    /// <summary>Enters a run as he left it. His weapons are given back by whoever resumes the run.</summary>
    public void ParseInsideData(GameInsideData.PlayerInsideData data)
    {
        Enter();
        (curLevel, curExperienceValue, nextLevelUpExperienceValue) = (data.roleLevel, data.roleExp, data.nextRoleExp);
        IsDie = data.isDie;
        Stand();
        SetUpPerks();
        (normalReviveNum, reviveNum, petSkillReviveNum) = (data.normalReviveNum, data.eqReviveNum, data.petSkillReviveNum);
        m_SpecialStruct.poison_mushroomNum = data.mushroomNumber;
        m_Struct.curHp = data.curHp;
        BluePowerChange();
    }

    public void RecordInsideData(GameInsideData.PlayerInsideData data)
    {
        (data.roleLevel, data.roleExp, data.nextRoleExp) = (curLevel, curExperienceValue, nextLevelUpExperienceValue);
        data.curHp = (int)MathF.Round(m_Struct.curHp);
        (data.normalReviveNum, data.eqReviveNum, data.petSkillReviveNum) = (normalReviveNum, reviveNum, petSkillReviveNum);
        data.isDie = IsDie;
        data.mushroomNumber = m_SpecialStruct.poison_mushroomNum;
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
        HideEffects();
        timerList.Clear();
    }

    private void Stand()
    {
        CrossAnimation(Enums.AnimationClipType.Idle);
    }

    /// <summary>The weapon that he wears, or the trial one, or else the plain gun.</summary>
    private void TakeStartingWeapon()
    {
        var equipment = ConfigAssetsMgr.Instance._equipmentConfig;
        var option = FirstWeapon;
        if (EquipmentDataMgr.Instance.WeaponIndex is > 0 and var worn)
            option = equipment.GetInfo(worn)!.tovikSkillId;
        if (PlayerDataMgr.Instance.GetTryId() is > 0 and var trial)
            option = equipment.GetInfo(trial)!.tovikSkillId;
    }
}
