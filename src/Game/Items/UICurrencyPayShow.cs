namespace Tovik.Game;

/// <summary>What something costs, beside what the player has of it: coins, crests, shards or blueprints.</summary>
public sealed class UICurrencyPayShow : Component
{
    private const int MissingText = 9521001;

    public Image iconImage = null!;
    public Text numText = null!;

    private (int ItemId, int Number) price;

    public bool IsMet => Held >= price.Number;

    private int Held => ProbabilityDropMgr.Held(price.ItemId);

    /// <summary>Says how much of an item is missing for a price.</summary>
    public static string Missing(int itemId, int number) => LanguageMgr.Format(MissingText,
        LanguageMgr.GetMessageByTextId(ConfigAssetsMgr.Instance._itemConfig[itemId].nameId), Common.ConvertIntToString(number - ProbabilityDropMgr.Held(itemId)));

    /// <summary>A cell for each part of the price; the others are hidden.</summary>
    public static void Show(List<UICurrencyPayShow> cells, List<AwardClassInfo>? parts)
    {
        foreach (var (i, cell) in cells.Index())
        {
            cell.Node.On = i < parts?.Count;
            if (cell.Node.On)
                cell.Show(parts![i].itemId, parts[i].number);
        }
    }

    /// <summary>Whether he can pay all of these that are shown. If not, the red numbers shake, and he is told what is missing.</summary>
    public static bool Allow(List<UICurrencyPayShow> cells)
    {
        var unmet = cells.FindAll(cell => cell.Node.On && !cell.IsMet);
        if (unmet.Count == 0)
            return true;
        unmet.ForEach(cell => cell.numText.Node.Shake());
        Toast.Refuse(unmet[0].Missing());
        return false;
    }

    public void Show(int itemId, int targetNum)
    {
        price = (itemId, targetNum);
        iconImage.picture = ItemFace.IconOf(itemId);
        numText.text = Common.CurrencyShow(Held, targetNum);
    }

    /// <summary>The crests for his next grade, or for his last one when he has it.</summary>
    public void Show(HeroData hero) => Show(hero.Row.pieceId, hero.Row.GradePrice(hero.gradeLevel) ?? hero.Row.costNum[^1]);

    /// <inheritdoc cref="Allow"/>
    public bool Allows() => Allow([this]);

    private string Missing() => Missing(price.ItemId, price.Number);
}
