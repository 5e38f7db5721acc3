namespace Tovik.Game;

/// <summary>What a time box may hold: how likely each quality of pets and of equipment is.</summary>
public sealed class TimeBoxOdds : Component
{
    /// <summary>From green up, and from white up.</summary>
    public List<BoxChance> petTextList = [];
    public List<BoxChance> eqTextList = [];

    public void Show(PetBoxInfo box)
    {
        Fill(petTextList, box.showProbabilyList_Pet);
        Fill(eqTextList, box.showProbabilyList_Eq);

        static void Fill(List<BoxChance> cells, List<string> rates)
        {
            for (var i = 0; i < cells.Count; i++)
                cells[i].Show(i < rates.Count ? rates[i] : "0");
        }
    }
}
