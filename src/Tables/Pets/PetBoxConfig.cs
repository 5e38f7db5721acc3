namespace Tovik.Tables;

/// <summary>The boxes that open after a time.</summary>
public sealed class PetBoxConfig : KeyedConfig<PetBoxInfo>
{
    public int GetMaxBoxId() => Keys.Append(0).Max();

    public int GetMinBoxId() => Keys.Append(1000000).Min();
}
