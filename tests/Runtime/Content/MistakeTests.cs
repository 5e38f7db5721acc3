/*
 * Checks how templates are read from a file: that a copy can set fields of the object it is based
 * on, and that a mistake is reported with file, line and name. Each case writes its own temporary
 * file, which Dispose deletes.
 */
namespace Tovik.Tests.Runtime.Content;

public sealed class MistakeTests : IDisposable
{
    private readonly string file = Path.GetTempFileName();

    public MistakeTests() => Library.Open();

    public void Dispose() => File.Delete(file);

    [Fact]
    public void A_copy_of_a_file_takes_fields_of_its_outermost_object()
    {
        // The size written on the outer object must arrive at the Sprite found within it.
        File.WriteAllText(file, "<Node><Menace size=\"9\" /></Node>");
        Assert.Equal(9, new Template("Shot", "bullets", file).Model.Find<Sprite>()!.size);
    }

    [Theory]
    [InlineData("<Imagge />", "Imagge")]
    [InlineData("<Image colour=\"red\" />", "colour")]
    [InlineData("<Image picture=\"ui/nothing\" />", "ui/nothing")]
    [InlineData("<IconButton icon=\"ui/nothing\" />", "ui/nothing")]
    [InlineData("<IconButton sound=\"loud\" />", "sound")]
    [InlineData("<Menace sise=\"3\" />", "sise")]
    [InlineData("<Image id=\"nobody\" />", "nobody")]
    [InlineData("<Image w=\"wide\" />", "wide")]
    public void A_mistake_is_named_where_it_was_written(string element, string name)
    {
        // Pieces of the theme stand around it, as in every screen.
        File.WriteAllText(file, $"<Node>\n  <DialogFrame>\n    <Node>\n      {element}\n    </Node>\n  </DialogFrame>\n</Node>");
        var error = Assert.Throws<ContentError>(() => new Template("Wrong", "screens", file).Model);
        // The element stands on the fourth line of the text above, and the error must point there,
        // not into the theme's DialogFrame around it.
        Assert.Equal((file, 4), (error.File, error.Line));
        Assert.Contains(name, error.What);
    }
}
