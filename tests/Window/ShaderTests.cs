/*
 * Checks that asking for a shader without a fragment file throws an error that names the file.
 */
using Tovik.Window.Graphics;

namespace Tovik.Tests.Window;

public sealed class ShaderTests : WindowTest
{
    [Fact]
    public void A_missing_shader_is_named()
    {
        var error = Assert.Throws<FileNotFoundException>(() => new Shader("picture", "nowhere"));
        Assert.Contains("nowhere.frag", error.Message);
    }
}
