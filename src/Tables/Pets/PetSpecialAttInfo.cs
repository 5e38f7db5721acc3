/*
 * Holds one special attribute for a type and quality, read from a table row by position.
 */
namespace Tovik.Tables;

/// <summary>A special attribute of a pet.</summary>
public sealed record PetSpecialAttInfo : IKeyedRow<PetSpecialAttInfo>
{
    public int index;
    public Enums.PetAddAttributeType type;
    public Enums.PetQuality qua;
    public string mes = "";
    public int mesId;
    public float value;
    public int psionic_limit;

    public int Key => index;

    /// <summary>
    /// The enum casts check nothing: a number that the enum doesn't define is kept as it stands.
    /// </summary>
    public static PetSpecialAttInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = (Enums.PetAddAttributeType)c.Int(1),
        qua = (Enums.PetQuality)c.Int(2),
        mes = c.Text(3),
        mesId = c.Int(4),
        value = c.Float(5),
        psionic_limit = c.Int(6),
    };
}
