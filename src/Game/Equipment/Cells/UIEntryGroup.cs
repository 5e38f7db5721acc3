namespace Tovik.Game;

/// <summary>A line for each quality from green up.</summary>
public sealed class UIEntryGroup : Component
{
    public List<UIEntryItem> uIEntryItems = [];

    /// <param name="perkGained">The perk that a quality adds; 0 hides its line.</param>
    public void Show(Enums.EquipmentQuality curQua, Func<Enums.EquipmentQuality, int> perkGained)
    {
        foreach (var (i, line) in uIEntryItems.Index())
        {
            var quality = Enums.EquipmentQuality.Green + i;
            var perk = perkGained(quality);
            line.Node.On = perk != 0;
            if (perk != 0)
                line.InitData(quality, curQua, perk);
        }
    }
}
