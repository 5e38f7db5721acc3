namespace Tovik.Tests.Core.Overlay;

public sealed class MessageTests : OverlayWorld
{
    [Fact]
    public void A_message_rises_and_goes_while_the_game_stands_still()
    {
        GameTime.Scale = 0;
        UI.ShowCommonTipsEffect(null, "Not enough gold");
        UI.ShowCommonTipsEffect_Other(PutWidget(new(0, -300)), "No connection");
        var lines = Seen<ShowTitleText>();
        Assert.Equal(["Not enough gold", "No connection"], lines.Select(l => l.hintText.text));
        Live(0.98f);
        Assert.Equal(-200, lines[1].Node.Area!.Offset.Y, 0.5);
        Live(0.06f);
        Assert.Empty(Seen<ShowTitleText>());
    }

    [Fact]
    public void A_run_begins_once_its_stamina_was_shown()
    {
        var began = 0;
        UI.CreatePowerEffect(() => began++, 5);
        UI.CreatePowerEffect(null, 5);
        Assert.Equal("-5", Seen<ShowTitleText>()[0].hintText.text);
        Live(0.66f);
        Assert.Equal(0, began);
        Live(0.08f);
        Assert.Equal(1, began);
        Assert.Empty(Seen<ShowTitleText>());
    }

    [Fact]
    public void Banners_and_flashes_end_by_themselves_even_in_a_pause()
    {
        var before = UI.Node.Children.Count;
        GameTime.Scale = 0;
        World.Scene.Add(new Node("Run")).Add<GameInsideData>();
        UI.CreateEnemyWarning("A horde is coming!");
        UI.CreateFlashBoom();
        UI.ShowStageHintEffect(null, 1);
        UI.ShowStageHintEffect(8001, 0);
        Assert.Equal(before + 4, UI.Node.Children.Count);
        Live(0.6f);
        Assert.Equal(2, Seen<Banner>().Count);
        Live(3);
        Assert.Equal(before, UI.Node.Children.Count);
    }

    [Fact]
    public void Nothing_but_the_bubble_takes_a_press()
    {
        UI.CreateEnemyWarning("A horde is coming!");
        UI.CreateFlashBoom();
        UI.ShowCommonTipsEffect(null, "Not enough gold");
        UI.CreateCurrencyEffect(1, PutWidget(default));
        UI.CreateBoxHint(default, default);
        Assert.DoesNotContain(Seen<Widget>(), w => w.touch);
    }
}
