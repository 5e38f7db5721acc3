namespace Tovik.Game;

/// <summary>A price in crests or shards, beside what the player has of them.</summary>
public sealed class UIPiecePrice : Component
{
    public Image pieceImage = null!;
    public Text pieceText = null!;

    public bool IsMet { get; private set; }

    public void Show(int pieceId, int cost)
    {
        var held = PlayerDataMgr.Instance.GetPieceNum(pieceId);
        IsMet = held >= cost;
        pieceImage.picture = ItemFace.IconOf(pieceId);
        pieceText.text = Common.CurrencyShow(held, cost);
    }

    /// <summary>Those for his next grade, or for his last one when he has it.</summary>
    public void Show(HeroData hero) => Show(hero.Row.pieceId, hero.Row.GradePrice(hero.gradeLevel) ?? hero.Row.costNum[^1]);

    /// <summary>Whether a press may go on; else the red number shakes.</summary>
    public bool Allows()
    {
        if (!IsMet)
            pieceText.Node.Shake();
        return IsMet;
    }
}
