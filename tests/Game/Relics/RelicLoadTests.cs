/*
 * Checks that a relic granted and worn through server requests before the game boots is among the
 * skills of the first run, without a visit to the altar's page.
 */
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Relics;

public sealed class RelicLoadTests
{
    private const int Roar = 81104;

    [Fact]
    public void What_the_server_keeps_is_there_in_the_first_run()
    {
        using var server = TestServer.Open();
        var me = server.Visit(SampleAccount.Name);
        me.Grant(Roar, 1);
        me.Ask(Op.RelicsWear, new { relicsId = Roar, wareId = AltarSlotData.FirstActive });

        using var game = GameWorld.Boot(server);
        game.Until(() => game.Sees("rsGroup"), 20);
        Assert.Equal([Roar], RelicsSkillSys.Instance.GetSkillDic().Keys);
    }
}
