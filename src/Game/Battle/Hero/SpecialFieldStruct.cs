/*
 * Plain storage without logic; fields that begin at 1 leave a product unchanged, the others begin
 * at zero or false.
 */
namespace Tovik.Game;

/// <summary>What the hero's perks add to poison, mushrooms and the weapons that belong to one hero.</summary>
public sealed class SpecialFieldStruct
{
    public int poison_number;
    /// <summary>
    /// The play window shows its mushroom counter only if this is set when the stage is shown.
    /// </summary>
    public bool poison_mushroomFlag;
    /// <summary>
    /// The number that RefreshMushroomText writes after the x.
    /// </summary>
    public int poison_mushroomNum;
    public int poison_hurtMul = 1;
    public int poison_maxMushroomNum;
    public int ninja_redKunaiHurt;
    public int magicBall_numberAdd;
    public float magicBall_hurtUp;
    public bool SSA_isSpearGrowUp;
    public float SSA_swordDistance = 1;
    public bool SSA_isArrowGrowUp;
    public int SSA_spearNumberAdd;
    public bool knifeFast_killNewKnife;
    public bool knifeFast_roundKnife;
    public int knifeFast_addKnifeNum;
    public float knifeFast_damageUp = 1;
    public bool mirrorChain_isImprison;
    public float mirrorChain_damageUp = 1;
    public int mirrorChain_chainNumber;
    public bool mirrorChain_isMirrorExplsion;
}
