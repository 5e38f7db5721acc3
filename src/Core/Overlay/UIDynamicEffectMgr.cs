namespace Tovik.Core;

/// <summary>
/// Draws what lives for a moment above all screens: floating words, flying rewards, banners, and on the field the damage
/// numbers, the hero's HP bar and the arrows to far boxes.
/// </summary>
public sealed partial class UIDynamicEffectMgr : Component
{
    public Node centerTrans = null!;
    public Text? roleText;

    public static UIDynamicEffectMgr Instance
    {
        get => Global<UIDynamicEffectMgr>.Value!;
        private set => Global<UIDynamicEffectMgr>.Value = value;
    }

    protected override void OnWake()
    {
        Instance = this;
        itemShow.Node.On = false;
    }

    protected override void OnEnable() => Run(FollowField());

    protected override void OnStart()
    {
        if (roleText != null && AppData.Instance.roleID is var id)
            roleText.text = id == "#" ? "" : id;
    }
}
