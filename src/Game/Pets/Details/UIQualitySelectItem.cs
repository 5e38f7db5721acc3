namespace Tovik.Game;

/// <summary>Picks all pets of one quality, or leaves them all.</summary>
public sealed class UIQualitySelectItem : Component
{
    public Enums.PetQuality m_Quality;
    public Node selectGo = null!;

    /// <param name="isThere">There are pets of that quality.</param>
    /// <param name="isPicked">All of them are picked.</param>
    public void InitData(bool isThere, bool isPicked)
    {
        selectGo.On = isThere && isPicked;
        Get<Button>()!.usable = isThere;
        Get<Image>()!.grey = !isThere;
    }

    /// <summary>One of them was taken out.</summary>
    public void HideQualitySelect(Enums.PetQuality quality)
    {
        if (quality == m_Quality)
            selectGo.On = false;
    }

    public void Btn_OnPetSelectClick()
    {
        selectGo.On = !selectGo.On;
        var dialog = Node.Up<PetDecomposeDlg>()!;
        if (selectGo.On)
            dialog.SelectQuality(m_Quality);
        else
            dialog.DeleteQuality(m_Quality);
    }
}
