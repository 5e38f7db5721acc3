/*
 * Holds the value ranges of one attribute, a list for each quality, keyed by index.
 * PetNormalAttConfig.RandomAttribute takes the list that GetClampList picks for the pet's quality
 * and draws between its first two numbers; a list with fewer than two, as for an unknown quality,
 * gives 0 without a draw.
 */
namespace Tovik.Tables;

/// <summary>An attribute of a pet, with its bounds in each quality.</summary>
public sealed record PetNormalAttInfo : IKeyedRow<PetNormalAttInfo>
{
    public int index;
    public int type;
    public string mes = "";
    public int mesId;
    /// <summary>
    /// The cell is split at '/', the low bound first: 0.5 and 1.5 are passed to the draw in that
    /// order.
    /// </summary>
    public List<float> whiteClampList = [];
    public List<float> greenClampList = [];
    public List<float> blueClampList = [];
    public List<float> purpleClampList = [];
    public List<float> orangeClampList = [];
    public List<float> redClampList = [];

    public int Key => index;

    /// <summary>The lowest and the highest value in a quality.</summary>
    public List<float> GetClampList(Enums.PetQuality qua) => qua switch
    {
        Enums.PetQuality.White => whiteClampList,
        Enums.PetQuality.Green => greenClampList,
        Enums.PetQuality.Blue => blueClampList,
        Enums.PetQuality.Purple => purpleClampList,
        Enums.PetQuality.Orange => orangeClampList,
        Enums.PetQuality.Red => redClampList,
        _ => [],
    };

    /// <summary>
    /// Cells are read by position, so columns 4 to 9 must stay in the order from white to red.
    /// </summary>
    public static PetNormalAttInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = c.Int(1),
        mes = c.Text(2),
        mesId = c.Int(3),
        whiteClampList = c.Floats(4, '/'),
        greenClampList = c.Floats(5, '/'),
        blueClampList = c.Floats(6, '/'),
        purpleClampList = c.Floats(7, '/'),
        orangeClampList = c.Floats(8, '/'),
        redClampList = c.Floats(9, '/'),
    };
}
