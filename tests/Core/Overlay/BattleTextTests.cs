/*
 * Checks the texts that pop up over hits in battle: wording, colour, path on the screen, reuse and
 * cost. The tests put bare nodes into the field, hand them to the overlay's create methods, let
 * time pass with Live and read the result through Texts(), which leaves out texts that have faded.
 */
using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

public sealed class BattleTextTests : OverlayWorld
{
    [Theory]
    [InlineData(128, false, "128")]
    [InlineData(0, false, "1")]
    [InlineData(-5, false, "1")]
    [InlineData(12_345, false, "12.3k")]
    [InlineData(512, true, "512!")]
    public void A_hit_shows_its_damage(int damage, bool isCritical, string text)
    {
        // Damage below 1 is shown as 1, thousands are shortened (12,345 becomes 12.3k), and a
        // critical hit gets an exclamation mark.
        UI.CreateEnemyHpGo(damage, Put(default), isCritical, 1);
        Assert.Equal(text, Assert.Single(Texts()).m_text!.ToString());
    }

    [Fact]
    public void Stronger_hits_have_other_colours()
    {
        Color Of(float percent)
        {
            UI.CreateEnemyHpGo(5, Put(default), false, percent);
            return Texts()[^1].m_text!.color;
        }
        // 6 and 6.01 must differ, so a border between two colours lies just above 6, while 0.5
        // shares its colour with 2.
        Color[] colors = [Of(2), Of(4), Of(6), Of(6.01f)];
        Assert.Equal(4, colors.Distinct().Count());
        Assert.Equal(colors[0], Of(0.5f));
    }

    [Fact]
    public void A_text_keeps_to_its_hit_when_the_camera_moves_and_rises_from_there()
    {
        var enemy = Put(new(4, 0, 6));
        UI.CreateEnemyHpGo(5, enemy, false, 1);
        // The place is kept before the enemy jumps away, because the text belongs to where the hit
        // fell and not to the node.
        var at = enemy.Position;
        enemy.Position = new(30, 0, 0);
        Live(0.5f, () => Camera.Position += new Vector3(0.2f, 0, 0.1f));
        // Projecting the place with the moved camera takes the camera's share out, so only the
        // text's own drift remains: 80 up and about 20 at most to either side.
        var drift = Texts()[0].Node.Area!.Offset - UI.WorldToScreen(at);
        Assert.Equal(80, drift.Y, 0.5);
        Assert.InRange(drift.X, -20.5f, 19.5f);
    }

    [Fact]
    public void A_text_that_passes_the_hero_glides_around_him()
    {
        UI.CreatePlayerHP(Put(default));
        for (var i = -8; i <= 8; i++)
            UI.CreateEnemyHpGo(5, Put(new(0.1f, 0, i)), false, 1);
        Live(0.02f);
        var last = Texts().ConvertAll(text => text.Node.Area!.Offset);
        Live(0.6f, () =>
        {
            var now = Texts().ConvertAll(text => text.Node.Area!.Offset);
            // A text that switched from one side of the hero to the other in one go would move
            // further than 90 between two looks.
            Assert.All(now.Zip(last), text => Assert.InRange(Vector2.Distance(text.First, text.Second), 0, 90));
            last = now;
        });
    }

    [Fact]
    public void A_finished_text_is_used_again()
    {
        UI.CreateEnemyHpGo(5, Put(default), false, 1);
        UI.CreateEnemyHpGo(6, Put(default), false, 1);
        Assert.Equal(2, Texts().Count);
        Live(0.9f);
        Assert.Empty(Texts());
        UI.CreateEnemyHpGo(7, Put(default), false, 1);
        // Three texts were asked for but only two nodes exist, so the third call took over a
        // finished one.
        Assert.Equal(2, UI.enemyTextParentTrans.Children.Count);
    }

    [Fact]
    public void Texts_wait_while_the_game_stands_still()
    {
        UI.CreateMissGo(Put(default));
        GameTime.Scale = 0;
        Live(2);
        Assert.Equal("Miss", Assert.Single(Texts()).m_text!.ToString());
        GameTime.Scale = 1;
        Live(0.9f);
        Assert.Empty(Texts());
    }

    [Fact]
    public void A_storm_of_hits_costs_no_memory_and_leaves_the_fight_visible()
    {
        Node[] enemies = [.. Enumerable.Range(0, 20).Select(i => Put(new(i, 0, i)))];
        var hit = 0;
        void Frame()
        {
            // The arguments are evaluated from left to right, so ++hit counts first and the enemy,
            // the critical flag and the percentage use the new number.
            for (var i = 0; i < 10; i++)
                UI.CreateEnemyHpGo(++hit % 900, enemies[hit % 20], hit % 7 == 0, hit % 8);
            World.Tick(1 / 60f);
        }
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 300; i++)
                Frame();
        }));
        // Ten hits a frame for the half second that a text is at least visible would give 300
        // texts, so the upper bound holds only if the overlay limits how many show at once.
        Assert.InRange(Texts().Count, 40, 80);
    }

    private static List<ShowWave> Texts() => Seen<ShowWave>().FindAll(t => t.Node.Get<Group>()!.alpha > 0);
}
