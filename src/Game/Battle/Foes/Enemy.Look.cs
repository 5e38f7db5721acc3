using System.Numerics;

namespace Tovik.Game;

// What is seen of it: its clips, the flash of a hit, the tints of a boss.
public sealed partial class Enemy
{
    private const float FlashTime = 0.05f;
    private const float FlashStrength = 0.85f;

    /// <summary>A boss is hit so often that he would stay white.</summary>
    private const float BossFlash = 0.25f;
    private const float Fade = 0.05f;

    /// <summary>Seconds in which it takes shape, so that nobody pops up in the picture.</summary>
    private const float ShapingTime = 0.35f;

    /// <summary>Below this it looks neither left nor right, and its picture stays as it is.</summary>
    private const float LeastSide = 0.15f;

    /// <summary>The figure can be tinted.</summary>
    public bool isChangeMat;

    /// <summary>Calm, and about to attack.</summary>
    public Color normalColor_1 = Color.White;
    public Color normalColor_2 = Color.White;

    /// <summary>The light over it then; how strong it is stands in its last part.</summary>
    public Color crizyColor_1 = Color.Clear;
    public Color crizyColor_2 = Color.Clear;

    private Animator? animator;
    private Color light = Color.Clear;
    private Tween lightMove;
    private bool isLightning;
    private float totalLightningTime;

    public void PlayAnimation(string clipName, float speed)
    {
        if (!HasClip(clipName))
            return;
        animator!.SetSpeed(clipName, speed);
        animator.CrossFade(clipName, Fade);
    }

    public void CrossAnimationQueue(string clipName)
    {
        if (HasClip(clipName))
            animator!.Queue(clipName);
    }

    /// <summary>Passes to the calm tints (1) or to those of an attack (2).</summary>
    public void ChangeOrgMaterialColor(int changId, float time)
    {
        if (!isChangeMat || changId is not (1 or 2))
            return;
        var (color, glow) = changId == 1 ? (normalColor_1, crizyColor_1) : (normalColor_2, crizyColor_2);
        lightMove.Stop();
        lightMove = mode.Node.Motion().ColorTo(color, time).With().To(() => light, Shine, glow, time);
    }

    protected override void OnWake() => animator = mode.Get<Animator>();

    private void ResetLook()
    {
        mode.dissolve = 1;
        Node.Scale = Vector3.One;
        isLightning = false;
        lightMove.Stop();
        if (isChangeMat)
            mode.tint = normalColor_1;
        Shine(isChangeMat ? crizyColor_1 : Color.Clear);
    }

    private void StartLightning()
    {
        (isLightning, totalLightningTime) = (true, FlashTime);
        (mode.flash, mode.flashColor) = (IsBoss ? BossFlash : FlashStrength, Color.White);
    }

    private void EndLightning()
    {
        isLightning = false;
        Shine(light);
    }

    private void Shine(Color color)
    {
        light = color;
        if (!isLightning)
            (mode.flash, mode.flashColor) = (color.A, color with { A = 1 });
    }

    /// <summary>Also while a story holds the field: the boss who speaks has only just come.</summary>
    private void TakeShape(float delta)
    {
        if (mode.dissolve > 0)
            mode.dissolve = MathF.Max(0, mode.dissolve - delta / ShapingTime);
    }

    /// <summary>Lets the flash pass, and looks where it goes.</summary>
    private void Calm(float delta)
    {
        if (isLightning && (totalLightningTime -= delta) <= 0)
            EndLightning();
        var side = Node.Forward.X;
        if (MathF.Abs(side) > LeastSide)
            mode.flip = side > 0;
    }

    private bool HasClip(string clipName)
    {
        if (animator?.Has(clipName) == true)
            return true;
        Debugger.LogError($"{Node.Name} ::: Animation is null ::: {clipName}");
        return false;
    }
}
