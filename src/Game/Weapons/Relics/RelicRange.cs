namespace Tovik.Game;

/// <summary>Lets any relic be tried on the shooting range, at its last level and with energy that is soon back.</summary>
public sealed class RelicRange : Component
{
    private const float EnergyASecond = 10;
    private const int NoRelicText = 9508010;

    public ShootingRange range = null!;
    public Text relicText = null!;
    public UIRelicsSkillGroup relicGroup = null!;

    /// <summary>Counts through all relics; 0 is none.</summary>
    private int chosen;

    public void Btn_OnRelicClick(int step)
    {
        List<int> all = [0, .. ConfigAssetsMgr.Instance._RelicsConfig.GetAllIndexList()];
        chosen = (chosen + step + all.Count) % all.Count;
        Wear(chosen == 0 ? [] : [all[chosen]]);
    }

    /// <summary>Begins anew with these relics, however many slots that would take.</summary>
    public void Wear(IReadOnlyList<int> relics)
    {
        var tables = ConfigAssetsMgr.Instance;
        var rows = relics.Select(id => tables._RelicsConfig.GetInfoList(id)[^1]).ToList();
        AltarDataMgr.Instance.LoadingData(new([.. rows.Select(row => new RelicsReply.Relic(row.relicsId, row.lv, tables._AltarConfig.Slots.First(slot => slot.type == row.type).slotId))]));
        // Energy only grows for who has come this far; the range makes him no offers for that.
        (PlayerDataMgr.Instance.curChapterId, PlayerDataMgr.Instance.Probality_StartPowerUp) = (GameParam.UnLockChapter_Relics + 1, 0);
        range.Restart();
        relicText.Show(rows.Count == 0 ? NoRelicText : rows[0].nameId);
        relicGroup.Node.On = false;
        relicGroup.Node.On = rows.Count > 0;
    }

    protected override void OnFrame()
    {
        if (RelicsSkillSys.Instance.HasActiveSkills)
            RelicsSkillSys.Instance.AddBluePower(EnergyASecond * GameTime.Delta, false);
    }
}
