/*
 * Checks the shared sprite lookup against the game's own pictures. The loops run over the enums
 * themselves, so a value added later without a picture fails here, and an id or index with no
 * picture must give null instead of an exception.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Core;

public sealed class SharedPictureTests : ScreenWorld
{
    private static SpriteResoursControl Shared => SpriteResoursControl.Instance;

    [Fact]
    public void Every_quality_place_and_box_has_its_picture()
    {
        foreach (var quality in Enum.GetValues<Enums.EquipmentQuality>())
        {
            Assert.NotNull(Shared.GetEquipmentBodySprite_Parent(quality));
            Assert.NotNull(Shared.GetEquipmentBodySprite_Load(quality));
            Assert.NotNull(Shared.GetEquipmentSmallQuality_Parent(quality));
            // The cast keeps the number, so this asks for the rune quality with the same value.
            Assert.NotNull(Shared.GetEquipmentBodySprite_Parent_Rune((Enums.RuneQuality)quality));
        }
        Assert.All(Enum.GetValues<Enums.EquipmentType>(), type => Assert.NotNull(Shared.GetEquipmentBodySprite(type)));
        Assert.Equal("items/Box_501", Shared.GetForwardBoxIcon(501)!.Name);
        // 500 lies just below the known box 501, and 511 beyond the boxes that have icons.
        Assert.Equal((null, null), (Shared.GetForwardBoxIcon(500), Shared.GetForwardBoxIcon(511)));
        Assert.Equal((Color.White, null), (Shared.GetEquipmentColor(0), Shared.GetVipSprite(-1)));
    }

    [Fact]
    public void An_item_is_named_in_the_colour_of_its_quality() =>
        Assert.Equal("<color=#FFD040>Diamond</color>", Shared.WriteStringColorByItemId(1));
}
