namespace Tovik.Game;

/// <summary>The role's badge: avatar, name, level and experience. It opens the profile.</summary>
public sealed class UIRoleLevelShow : Component
{
    private const int Steps = 25;
    private const float Pause = 0.02f;

    public Text levelText = null!;
    public Image fillImage = null!;
    public Image avatarImage = null!;
    public Image avatarFrameImage = null!;
    public Text nameText = null!;
    public Image vipImage = null!;

    private int lastLevel;
    private Routine? filling;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static float Share => Math.Min(1, Profile.GetExpFillAmount());

    public void OnAvatarRefresh()
    {
        var role = Profile.GetRoleInfoRecord();
        (avatarImage.picture, avatarFrameImage.picture, nameText.text) = (ItemFace.IconOf(role.avatarId), ItemFace.FrameOf(role.avatarFrameId), role.name);
    }

    public void OnRefresh()
    {
        // One that still waits takes this along.
        if (filling is not { Ended: false })
        {
            StopRoutines();
            filling = Run(Fill());
        }
        levelText.text = $"Lv.{Profile.curRoleLevel}";
        VipDataMgr.Instance.ShowNumber(vipImage);
    }

    /// <summary>Without an answer the card opens with the avatars that are known.</summary>
    public void Btn_OnShowRoleTipClick() =>
        Loads.Instance.Fetch(Op.GetRoleAvatarList).Awaited().Finally(MainWindow.UnlessGone(() => UIMgr.Instance.ShowTip(UITipId.RoleInfo)));

    protected override void OnEnable()
    {
        // On the way home the bar waits for what the run has brought.
        if (lastLevel == 0 || RunGate.Instance is not { IsBusy: true })
            (lastLevel, fillImage.fill) = (Profile.curRoleLevel, Share);
        OnRefresh();
        OnAvatarRefresh();
        Profile.OnRefreshExpAction += OnRefresh;
        VipDataMgr.Instance.OnRefreshMaxVipNumAction += OnRefresh;
        Profile.OnRoleInfoChangeRefreshAction += OnAvatarRefresh;
    }

    protected override void OnDisable()
    {
        Profile.OnRefreshExpAction -= OnRefresh;
        VipDataMgr.Instance.OnRefreshMaxVipNumAction -= OnRefresh;
        Profile.OnRoleInfoChangeRefreshAction -= OnAvatarRefresh;
    }

    /// <summary>At a new level the bar runs full and starts again, once no tip hides it.</summary>
    private IEnumerator<Wait> Fill()
    {
        yield return Wait.Until(Run(Arrival.At(Node))!);
        if (Profile.curRoleLevel > lastLevel)
        {
            yield return Wait.Frame;
            while (UIMgr.Instance.IsShowByTip(UITipId.LevelUp))
                yield return Wait.Frame;
            if (fillImage.fill < 1)
                yield return Wait.Until(UIEffect.ShowFill(this, fillImage, fillImage.fill, 1, 1, Steps / 4, Pause)!);
            fillImage.fill = 0;
            levelText.Node.Motion().Real().ScaleTo(1.3f, 0.12f).ScaleTo(1, 0.2f);
        }
        lastLevel = Profile.curRoleLevel;
        UIEffect.ShowFill(this, fillImage, fillImage.fill, Share, 1, Steps, Pause);
    }
}
