/*
 * Shows one new VIP level, given to SetParams, with its rewards. Closing it asks VipDataMgr for
 * the data again, which may bring up the tip for another level. Btn_Vip goes to the VIP dialog
 * instead, which asks for the data itself when it opens.
 */
namespace Tovik.Game;

/// <summary>Celebrates a new VIP level. Whoever has reached several gets one after the other.</summary>
public sealed class VipUpTip : UIScreen<int>
{
    public Image icon = null!;
    public List<Picture> vipIconSprite = [];
    public Text upLv = null!;
    public Text titleText = null!;
    public Template awardItem = null!;
    public Node group = null!;
    public Clip upClip = null!;

    public void UpTipClose()
    {
        // A second close would fetch again and might move the popups on twice.
        if (!Node.On)
            return;
        Node.On = false;
        VipDataMgr.Instance.LookForLevel().Finally(() =>
        {
            // The popups move on only when no further tip or dialog is up.
            if (!UIMgr.Instance.IsShowByTip(UITipId.VipUpTip) && !UIMgr.Instance.IsHaveDlgOrTip())
                WindowNodeControl.Instance?.OnDequeueActionInvoke();
        });
    }

    public void Btn_Vip()
    {
        Node.On = false;
        UIMgr.Instance.HideAllDlgAndTip();
        UIMgr.Instance.ShowDlg(UIDlgId.VipDlg);
    }

    protected override void SetParams(int level)
    {
        icon.picture = vipIconSprite[level - 1];
        upLv.Write(level);
        titleText.text = $"VIP {level}";
        // Cells of an earlier level go first; the copy keeps the loop apart from the children
        // being removed.
        foreach (var old in group.Children.ToArray())
            old.Destroy();
        foreach (var reward in ConfigAssetsMgr.Instance.vipLevelConfig[level].f_reward)
            awardItem.Make(group).Get<UIAwardItem>()!.InitData(new() { itemId = reward.id, number = reward.num });
        TAStatisticsControl.Instance.DoStatistics_VipLevelUp($"{level}");
        PlayerDataMgr.Instance.NewAvatarIdCheckIn(AvatarLock.VipLevel, level);
        SoundSys.Instance?.PlayerSoundEffect(upClip);
    }
}
