namespace Tovik.Game;

/// <summary>The normal or the red form of a weapon in the collection: grey until it is met, then a gift until that is claimed.</summary>
public sealed class UISkillCollectForm : Component
{
    public Image loadImage = null!;
    public Image iconImage = null!;
    public Node lockedGo = null!;
    public Node claimableGo = null!;
    public Flourish effect = null!;

    /// <param name="state">A <see cref="CollectState"/>.</param>
    public void Show(int state)
    {
        lockedGo.On = loadImage.grey = iconImage.grey = state == CollectState.Locked;
        loadImage.color = iconImage.color = lockedGo.On ? new(0.6f, 0.58f, 0.7f) : Color.White;
        claimableGo.On = state == CollectState.Met;
    }

    public void PopOpen()
    {
        effect.Play();
        Get<Animator>()!.Play("SkillCollecPage");
    }
}
