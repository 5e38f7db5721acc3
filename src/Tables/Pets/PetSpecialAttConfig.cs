namespace Tovik.Tables;

/// <summary>The special attributes of the pets.</summary>
public sealed class PetSpecialAttConfig : KeyedConfig<PetSpecialAttInfo>
{
    public int GetMaxIndex() => KeyCount;
}
