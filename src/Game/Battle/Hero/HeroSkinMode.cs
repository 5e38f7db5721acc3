using System.Diagnostics.CodeAnalysis;

namespace Tovik.Game;

/// <summary>The figure of a hero, with all its skins. It shows the one that the player chose.</summary>
public sealed class HeroSkinMode : Component
{
    private const int AboveAll = 5;
    private const float BlendTime = 0.1f;
    private const float HitFlash = 0.45f;
    private const float Drained = 0.7f;
    private const float SeenThrough = 0.68f;

    private static readonly Color Saved = new(1, 0.82f, 0.3f);
    private static readonly Color Pale = new(0.75f, 0.95f, 1);

    /// <summary>Named after the skins' ids.</summary>
    public List<Sprite> skins = [];

    /// <summary>The same skins drawn large, for the screens.</summary>
    public Picture[] closeUps = [];

    /// <summary>The style of his clip "Show", and what he needs for it. Neither goes into battle.</summary>
    public string showStyle = "";
    public Template? showProps;

    public int curHeroSkinId;

    private Sprite? skin;
    private Enums.PlayerMaterialType material;
    private bool isPale;

    public void InitHeroData(int heroSkinId)
    {
        SelectHeroSkin(heroSkinId);
        // In a battle he is found at a glance: above crowds, bosses and his own storms, below only what is shot at him.
        if (Node.Up<Player>() != null)
            (skin.rim, skin.order) = (Color.White, AboveAll);
        else if (Node.Up<Showcase>() != null && closeUps.Length == skins.Count)
            skin.picture = closeUps[skins.IndexOf(skin)];
    }

    /// <summary>For a skin that the figure lacks it wears its first.</summary>
    [MemberNotNull(nameof(skin))]
    public void SelectHeroSkin(int heroSkinId)
    {
        curHeroSkinId = heroSkinId;
        var name = $"Skin_{heroSkinId}";
        skin = skins.Find(s => s.Node.Name == name) ?? skins[0];
        foreach (var other in skins)
            other.Node.On = other == skin;
    }

    /// <summary>He strikes his pose, and then stands and breathes; also while a run is paused.</summary>
    public void UIShow()
    {
        if (skin?.Get<Animator>() is not { } animator)
            return;
        if (skin.Node.Children.Count == 0)
            showProps?.Make(skin.Node);
        (animator.style, animator.real) = (showStyle, true);
        animator.Play(nameof(Enums.AnimationClipType.Show));
        animator.Queue(nameof(Enums.AnimationClipType.Idle));
    }

    public void CrossAnimation(Enums.AnimationClipType type) => skin?.Get<Animator>()?.CrossFade(type.ToString(), BlendTime);

    /// <summary>He lies there, drained of colour.</summary>
    public void Fall()
    {
        if (skin == null)
            return;
        skin.Get<Animator>()?.Play("Fall");
        (skin.flash, skin.grey) = (0, Drained);
    }

    public void Rise()
    {
        skin?.grey = 0;
        CrossAnimation(Enums.AnimationClipType.Idle);
    }

    public void SetMaterialByType(Enums.PlayerMaterialType type)
    {
        material = type;
        if (skin == null)
            return;
        skin.flash = type == Enums.PlayerMaterialType.Lighting ? HitFlash : 0;
        skin.flashColor = type == Enums.PlayerMaterialType.Invincible ? isPale ? Pale : Saved : Color.White;
    }

    public void SetPale(bool pale)
    {
        isPale = pale;
        skin?.tint = new(1, 1, 1, pale ? SeenThrough : 1);
        skin?.grey = pale ? Drained : 0;
        SetMaterialByType(material);
    }

    protected override void OnFrame()
    {
        if (skin == null)
            return;
        var side = Node.Forward.X;
        if (MathF.Abs(side) > 0.1f)
            skin.flip = side > 0;
        if (material == Enums.PlayerMaterialType.Invincible)
            skin.flash = 0.4f + 0.25f * (float)Math.Sin(GameTime.Now * 12);
    }
}
