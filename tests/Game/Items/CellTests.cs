/*
 * Checks the cell that shows an item with its number, the tip a tap on it opens, and the counter
 * that shows a currency. Cell makes a copy of the template that is still off, fills it and only
 * then switches it on, so the cell wakes with its data in place. The id alone decides about the
 * size of the picture, the badge and the tip.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Items;

public sealed class CellTests : ScreenWorld
{
    private UIAwardItem Cell(int id, int number = 1)
    {
        // Filled before it ever wakes, as every list does.
        var node = Library.Template("AwardItem").Model.Copy(UI.Node, false);
        var cell = node.Get<UIAwardItem>()!;
        cell.InitData(new() { itemId = id, number = number });
        node.On = true;
        return cell;
    }

    /// <summary>
    /// 9999 is still written in full, while 12345 is shortened to thousands with one decimal,
    /// 12.3k.
    /// </summary>
    [Theory]
    [InlineData(9999, "x9999")]
    [InlineData(12345, "x12.3k")]
    public void Shows_how_many(int number, string text) => Assert.Equal(text, Cell(2, number).numberText!.text);

    /// <summary>
    /// The share is the width of the picture against that of the cell: 1 fills it, 0.6 leaves a
    /// margin.
    /// </summary>
    [Theory]
    [InlineData(2, 0.6f)]
    [InlineData(401, 1)]
    [InlineData(601, 0.6f)]
    [InlineData(701, 1)]
    [InlineData(81101, 1)]
    public void Heroes_frames_and_relics_fill_the_cell(int id, float share)
    {
        var cell = Cell(id);
        Assert.Equal(cell.loadImage.Node.Area!.Extent.X * share, cell.iconImage.Node.Area!.Extent.X, 0.01f);
    }

    [Theory]
    [InlineData(401, UITipId.HeroShow, "401")]
    [InlineData(1010101, UITipId.ShowEquipment, "1010101")]
    [InlineData(710101, UITipId.ShowRune, "710101")]
    [InlineData(81101, UITipId.RelicsShow, "81101/3")]
    public void A_tap_opens_the_details(int id, UITipId tip, string argument)
    {
        var cell = Cell(id);
        Live(0.1f);
        Params? got = null;
        // Has to listen before the click, since the argument is handed over while the tip opens.
        UI.uiTips.First(t => t.tip == tip).onParamChange += p => got = p;
        cell.Get<Button>()!.Click();
        Assert.True(UI.IsShowByTip(tip));
        // The argument comes as a number or as text. The relic needs text, because 81101/3 carries
        // a second value behind the id.
        Assert.Equal(argument, got is Param_int number ? number.GetInt().ToString() : got!.GetString());
    }

    [Fact]
    public void Other_items_are_described_and_a_quiet_cell_has_no_button()
    {
        var cell = Cell(3);
        Live(0.1f);
        cell.Get<Button>()!.Click();
        Assert.False(UI.IsHaveDlgOrTip());
        Assert.True(UIDynamicEffectMgr.Instance.itemShow.Node.On);

        var quiet = Library.Template("AwardItem").Model.Copy(UI.Node, false);
        // Set while the copy is still off, so the cell already knows when it wakes that it gets no
        // button.
        quiet.Get<UIAwardItem>()!.isShowDes = false;
        quiet.On = true;
        Live(0.1f);
        Assert.Null(quiet.Get<Button>());
    }

    [Fact]
    public void Equipment_has_a_badge()
    {
        var (weapon, gold) = (Cell(1010101), Cell(2));
        weapon.EquipmentBodyInit();
        gold.EquipmentBodyInit();
        Assert.Equal((true, false), (weapon.bodyImage!.Node.Parent!.On, gold.bodyImage!.Node.Parent!.On));
        Assert.Equal("ui/weapon", weapon.bodyImage.picture!.Name);
    }

    [Fact]
    public void A_counter_runs_up_to_what_is_held_even_when_that_changes_on_the_way()
    {
        CurrencyMgr.Instance.SetTokensById(2, 100);
        var text = new Text();
        var counter = new UICurrencyShow { type = Enums.CurrencyType.Gold, numText = text };
        UI.Node.Add(new Node("Counter")).Add(counter);
        Assert.Equal("100", text.text);
        // The target is 1000, so after 0.3 seconds the text is somewhere between 101 and 999. The
        // 5 added on the way move the target to 1005 instead of being lost.
        CurrencyMgr.Instance.AddTokens(2, 900, "TestPanel");
        Live(0.3f);
        Assert.InRange(int.Parse(text.text!), 101, 999);
        CurrencyMgr.Instance.AddTokens(2, 5, "TestPanel");
        Live(1.5f);
        Assert.Equal("1005", text.text);
        // A loss is shown at once, without running down, so no time passes before the check.
        CurrencyMgr.Instance.AddTokens(2, -5, "TestPanel");
        Assert.Equal("1000", text.text);
    }
}
