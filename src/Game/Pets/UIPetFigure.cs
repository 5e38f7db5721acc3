namespace Tovik.Game;

/// <summary>The place of a pet's figure on a screen. It greets whoever comes to see it.</summary>
public sealed class UIPetFigure : Component
{
    public Node modeParent = null!;

    private PetSkinMode? petMode;
    private int shown;
    private bool isGreetDue;

    /// <param name="petId">Its row; 0 for nobody. A redraw with the same pet leaves it alone.</param>
    public void Show(int petId)
    {
        if (shown == petId)
            return;
        shown = petId;
        petMode?.Node.Destroy();
        petMode = petId == 0 ? null : ItemModel.Make(petId, modeParent)?.Get<PetSkinMode>();
        Greet();
    }

    /// <summary>At the end of the frame: a figure that is enabled after this call would begin to breathe instead.</summary>
    public void Greet() => isGreetDue = true;

    protected override void OnEnable() => Greet();

    protected override void OnLateFrame()
    {
        if (!isGreetDue)
            return;
        isGreetDue = false;
        petMode?.Greet();
    }
}
