namespace Tovik.Game;

/// <summary>The role's badge: avatar, name, level and experience. It opens the profile.</summary>
public sealed class UIRoleLevelShow : Component
{
    private const int Steps = 10;
    private const float Pause = 0.1f;

    public Text levelText = null!;
    public Image fillImage = null!;
    public Image avatarImage = null!;
    public Image avatarFrameImage = null!;
    public Text nameText = null!;
    public Image vipImage = null!;

    private int lastLevel;
    private float lastFill;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public void OnAvatarRefresh()
    {
        var role = Profile.GetRoleInfoRecord();
        (avatarImage.picture, avatarFrameImage.picture, nameText.text) = (ItemFace.IconOf(role.avatarId), ItemFace.IconOf(role.avatarFrameId), role.name);
    }

    public void OnRefresh()
    {
        StopRoutines();
        levelText.text = $"Lv.{Profile.curRoleLevel}";
        // A new level's bar grows from its start, and doesn't shrink to there.
        var from = Profile.curRoleLevel == lastLevel ? lastFill : 0;
        (lastLevel, lastFill) = (Profile.curRoleLevel, Profile.GetExpFillAmount());
        UIEffect.ShowFill(this, fillImage, from, lastFill, 1, Steps, Pause);
        vipImage.Node.On = UIMgr.Instance.Has(UIDlgId.VipDlg);
        vipImage.picture = SpriteResoursControl.Instance?.GetVipSprite(VipDataMgr.Instance.IsCheckMaxVipNum());
    }

    public void Btn_OnShowRoleTipClick()
    {
        if (!UIMgr.Instance.Has(UITipId.RoleInfo))
            Unlocking.SayComingSoon();
        else
            ServerSystem.GetRoleAvatarList().Load(Profile.LoadingRoleInfoData).Then(this, () => UIMgr.Instance.ShowTip(UITipId.RoleInfo));
    }

    protected override void OnEnable()
    {
        (lastLevel, lastFill) = (Profile.curRoleLevel, Profile.GetExpFillAmount());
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
}
