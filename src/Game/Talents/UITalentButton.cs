using System.Numerics;

namespace Tovik.Game;

/// <summary>A talent, and the path that leads to it from the one before.</summary>
public sealed class UITalentButton : Component
{
    private const float PathTime = 0.25f;

    /// <summary>Of the rim of the talent before, the path covers so much.</summary>
    private const float Overlap = 5;

    public Image iconImage = null!;
    public Image loadImage = null!;
    public Node shineGo = null!;
    public Node barRect = null!;
    public Image barSonGo = null!;
    public Node redPointGo = null!;
    public Flourish unlockedTalentEffect = null!;

    public TalentInfo? Talent { get; private set; }

    private bool IsOwned => Talent != null && PlayerDataMgr.Instance.IsLockTalent(Talent.index);

    /// <param name="aside">How far to the right the talent before it stands; 0 when that one is on a lower level.</param>
    public void InitData(TalentInfo? talent, float aside)
    {
        Talent = talent;
        Node.On = talent != null;
        if (talent == null)
            return;
        Node.Name = $"Talent_{talent.index}";
        TalentGuide.Drive(loadImage.Node, talent.index);
        var tables = ConfigAssetsMgr.Instance;
        iconImage.picture = tables._talentSpriteConfig.GetSprite(talent.spriteName);

        // The path hangs on the talent's middle and points down.
        var length = aside != 0 ? MathF.Abs(aside) : tables._talentConfig.LevelsSinceLast(talent) * UITalentPage.Step;
        barRect.On = length > 0;
        barRect.Area!.Size = barRect.Area.Size with { Y = length - Node.Area!.Extent.X / 2 + Overlap };
        barRect.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Sign(aside) * MathF.PI / 2);
    }

    public void OnRefresh()
    {
        iconImage.grey = loadImage.grey = !IsOwned;
        loadImage.color = IsOwned ? Color.White : new(0.72f, 0.7f, 0.8f);
        shineGo.On = IsOwned;
        barSonGo.fill = IsOwned ? 1 : 0;
        RedPointRefresh();
    }

    public void RedPointRefresh() =>
        redPointGo.On = Talent is { index: >= TalentConfig.FirstNormalTalent } && !IsOwned && TalentLearning.Obstacle(Talent) == null;

    public void Btn_OnSeeClick()
    {
        Node.Up<UITalentPage>()!.SetTalentTips(this);
        TalentGuide.TalentChosen();
    }

    /// <summary>It was learned: the light runs along its path, and then it shines.</summary>
    public void LightUp() => barSonGo.Motion().Real().FillTo(1, barRect.On ? PathTime : 0).Ease(Ease.Linear).Then(() =>
    {
        OnRefresh();
        unlockedTalentEffect.Play();
        loadImage.Motion().Real().ScaleTo(1.3f, 0.1f).ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    });

    protected override void OnEnable() => OnRefresh();
}
