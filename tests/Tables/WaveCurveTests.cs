/*
 * Checks how a stage's curve scales a wave by its start within 240 seconds.
 */
namespace Tovik.Tests.Tables;

public class WaveCurveTests
{
    [Theory]
    [InlineData(0, 0, "", 0.5f, 1, 10)]
    [InlineData(30, 0, "", 0.544f, 1.125f, 12)]
    [InlineData(60, 0, "", 1.25f, 1.25f, 15)]
    [InlineData(240, 0, "", 3, 2, 30)]
    [InlineData(240, 4, "", 4.5f, 1.6f, 30)]
    [InlineData(240, 4, "50", 2.25f, 1.6f, 30)]
    public void A_wave_follows_the_curve_of_its_stage(int start, int pattern, string ownHp, float hp, float power, int count)
    {
        var curve = Rows.Of<WaveCurveConfig>("1,name,100,300,100,200,100,300,110,50,150,80")[1];
        var row = Rows.Of<WaveEnemyConfig>($"1,1,{start},1,10,{ownHp},,,,,{pattern},0,0,0,\"50,60\",1,64,1,0,\"1,2,3\"")[1];

        // Power and number grow evenly: at 30 s the number is 10 * 1.25 = 12.5, cut to 12. Pattern
        // 4 turns health 3 into 4.5 and power 2 into 1.6; an own health of 50 halves the former.
        var wave = curve.Shape(row, 240);

        Assert.Equal(hp, wave.hpIncreased, 0.001f);
        Assert.Equal(power, wave.powIncreased, 0.001f);
        Assert.Equal([count], wave.ListEnemyNum);
    }
}
