/*
 * Shows one of two rule texts by the number the screen is opened with; any number but 1 or 2
 * leaves both hidden.
 */
namespace Tovik.Game;

/// <summary>The rules of decomposing or of levelling.</summary>
public sealed class PetRuleTip : UIScreen<int>
{
    public const int Decompose = 1;
    public const int LevelUp = 2;

    public Node decomposeGo = null!;
    public Node levelUpGo = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int id)
    {
        decomposeGo.On = id == Decompose;
        levelUpGo.On = id == LevelUp;
    }
}
