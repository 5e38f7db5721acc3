using System.Text.Json;
using Tovik.Game.Core;

namespace Tovik.Game.Battle;

// The run as it is stored, so that it can go on after any interruption.
public sealed partial class GameInsideData
{
    private PlayerInsideData dataStr = new();

    /// <summary>Stores the run as it stands.</summary>
    public void RecordGameInsideData()
    {
        Player.Instance.RecordInsideData(dataStr);
        RecordInsideData(dataStr);
        Store();
    }

    public void RecordInsideData(PlayerInsideData data)
    {
        (data.chapterId, data.chapterType) = (GetCurChapterId, (int)GetCurStageType);
        (data.goldNum, data.killEnemyNum, data.killBossNumber) = (GameGold, KillEnemyNumber, KillBossNumber);
        (data.tovikSelectNum, data.tovikRandomNum, data.tovikOptionsNumber) = (TovikSelectTimes, TovikAllowRandomTimes, TovikOptionsNumber);
        (data.boxMaybeList, data.curBoxStageChestNum, data.insidePropList) = (boxMaybeList, CurBoxStageChestNum, insidePropList);
        (data.isAddSpeed, data.damageStatisticsNum, data.tovikGradeUpTimes) = (GetIsAddSpeed, GetDamageStatisticsNum, TovikGradeUpTimes);
    }

    /// <summary>Notes in the stored run whether the hero lives.</summary>
    public void ChangePlayerLifeState(bool isDie)
    {
        dataStr.isDie = isDie;
        if (dataStr.roleLevel > 0)
            Store();
    }

    public void ClearGameInsideData()
    {
        AppData.Instance.gameInsideData = "";
        AppData.SaveData();
    }

    private void Store()
    {
        AppData.Instance.gameInsideData = JsonSerializer.Serialize(dataStr, SaveFormat.Compact.PlayerInsideData);
        AppData.SaveData();
    }

    /// <summary>The stored form. Names and order are its format.</summary>
    public sealed class PlayerInsideData
    {
        public int roleLevel;
        public int roleExp;
        public int nextRoleExp;
        public int curHp;
        public int normalReviveNum;
        public int eqReviveNum;
        public int petSkillReviveNum;
        public string tovikData = "";
        public int chapterId;
        public int chapterType;
        public int seconds;
        public int goldNum;
        public int killEnemyNum;
        public int killBossNumber;
        public int tovikSelectNum;
        public int tovikRandomNum;
        public int cameraParamId;
        public bool isDie;
        public int tovikOptionsNumber;
        public List<int> boxMaybeList = [];
        public int curBoxStageChestNum;
        public List<bool> insidePropList = [];
        public bool isAddSpeed;
        public int wandmasterSkillLevel;
        public int mushroomNumber;
        public long damageStatisticsNum;
        public int tovikGradeUpTimes;
    }
}
