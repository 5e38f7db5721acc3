namespace Tovik.Tests.Tables;

public sealed class ComposeRuleTests
{
    [Theory]
    [InlineData(1010103, 1010103, true)]
    [InlineData(1010103, 1010203, false)]
    [InlineData(1010102, 1010101, false)]
    [InlineData(1010105, 1010205, true)] // purple +1 takes any design of its step
    [InlineData(1010105, 1010104, false)]
    [InlineData(1010105, 1020105, false)]
    [InlineData(1010106, 1010106, true)] // purple +2 only its equal
    [InlineData(1010106, 1010206, false)]
    [InlineData(1010108, 1010207, true)] // orange +1 any orange +0
    [InlineData(1010108, 1010108, false)]
    [InlineData(1010110, 1010110, true)] // orange +3 only its equal
    [InlineData(1010110, 1010210, false)]
    [InlineData(1010110, 1010107, false)]
    [InlineData(1010113, 1010211, true)] // red any red +0
    [InlineData(1010113, 1010113, false)]
    [InlineData(1010114, 1010111, false)] // the top takes nothing
    public void What_fits_a_master(int master, int material, bool fits)
    {
        var table = ConfigAssetsMgr.BuiltIn._equipmentConfig;
        Assert.Equal(fits, table.Fits(table[master], table[material]));
    }

    /// <param name="held">Equal pets. Of the blue ones a merge takes two; purple ones are merged only by hand.</param>
    [Theory]
    [InlineData(20503, 3, 2, true)]
    [InlineData(20503, 3, 1, false)]
    [InlineData(20503, 2, 2, false)]
    [InlineData(20504, 3, 3, false)]
    public void A_quick_merge_needs_a_pet_besides_those_that_it_takes(int pet, int held, int free, bool isOffered)
    {
        var table = ConfigAssetsMgr.BuiltIn._petConfig;
        Assert.Equal(isOffered, table.CanFastCompose(table[pet], held, free));
    }
}
