namespace Tovik.Game;

/// <summary>The figure of a pet.</summary>
public sealed class PetSkinMode : Component
{
    private const int BelowTheHero = 4;
    private const float BlendTime = 0.1f;

    public Sprite skin = null!;

    private Animator? m_anim;

    public Animator Anim => m_anim ??= skin.Get<Animator>()!;

    /// <summary>In a battle nobody takes it for a monster: it has a white rim and stands above the crowd.</summary>
    public void GoToBattle() => (skin.rim, skin.order) = (Color.White, BelowTheHero);

    /// <summary>It jumps for joy, and then stands and breathes; on a screen also while the game stands still.</summary>
    public void Greet()
    {
        Anim.real = Node.Up<Showcase>() != null;
        Anim.CrossFade("Greet", BlendTime);
        Anim.Queue(nameof(Enums.AnimationClipType.Idle));
    }

    /// <summary>Its hero has fallen.</summary>
    public void Mourn() => Anim.CrossFade("Mourn", 2 * BlendTime);

    public void CrossAnimation(Enums.AnimationClipType type) => Anim.CrossFade(type.ToString(), BlendTime);

    protected override void OnFrame()
    {
        var side = Node.Forward.X;
        if (MathF.Abs(side) > 0.1f)
            skin.flip = side > 0;
    }
}
