/*
 * Checks that CacheImage downloads pictures, keeps them by id and refuses bad ids and addresses. A
 * small HTTP server on the loopback address answers each request with a picture whose width comes
 * from the path, so mixed-up answers would show. Downloads run outside the world's ticks, so Until
 * ticks and sleeps until a result has come. Log lines are collected in told, where a refusal or
 * failure must appear once.
 */
using System.Net;
using System.Net.Sockets;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Core.Widgets;

public sealed class PictureCacheTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pictures").FullName;
    private readonly FileStorage storage;
    private readonly World world;
    private readonly HttpListener server = new();
    private readonly string address;
    private readonly List<string> told = [];

    public PictureCacheTests()
    {
        storage = new(folder);
        world = new(1, storage);
        // Stands in for the device's conversion: more than 24 bytes pass unchanged, and the 26
        // that Serve sends are enough.
        world.Photos.ToPng = bytes => bytes.Length > 24 ? bytes : null;
        world.Log.Line += (_, text) => told.Add(text);
        // Port 0 lets the system pick a free port, which is released again before the HTTP server
        // claims it by number.
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        }
        server.Prefixes.Add(address);
        server.Start();
        // Not on the threads that the tests themselves run on: they may all be busy.
        _ = Task.Run(Serve);
    }

    public void Dispose()
    {
        server.Close();
        world.Dispose();
        storage.Dispose();
        // The folder goes last, because the world and its storage work on it.
        Directory.Delete(folder, true);
    }

    /// <summary>Gives each picture the width that its address ends with.</summary>
    private async Task Serve()
    {
        while (server.IsListening)
        {
            var request = await server.GetContextAsync();
            // The path after the slash must be a number from 0 to 255, as it has to fit one byte:
            // "/11" gives a width of 11.
            byte[] png = [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10, 0, 0, 0, 13, 73, 72, 68, 82, 0, 0, 0, byte.Parse(request.Request.Url!.AbsolutePath[1..]), 0, 0, 0, 9, 8, 6];
            await request.Response.OutputStream.WriteAsync(png);
            request.Response.Close();
        }
    }

    private void Until(Func<bool> done)
    {
        // Gives up after 5,000 rounds, at least 50 s, without failing; the checks after the call
        // decide.
        for (var i = 0; i < 5000 && !done(); i++)
        {
            world.Tick(0.01f);
            Thread.Sleep(10);
        }
    }

    [Fact]
    public void Each_request_gets_its_own_picture_and_the_next_needs_no_web()
    {
        Picture? one = null, two = null, again = null;
        CacheImage.Cache(p => one = p).DownLoad(address + "11", "one");
        CacheImage.Cache(p => two = p).DownLoad(address + "22", "two");
        Until(() => one != null && two != null);
        Assert.Equal((11, 22), (one!.Width, two!.Width));
        // With the server stopped the picture can come from the cache alone, and it must arrive
        // within the call, as no tick follows.
        server.Stop();
        CacheImage.Cache(p => again = p).DownLoad(address + "11", "one");
        Assert.Equal(11, again!.Width);
        Assert.Empty(told);
    }

    [Theory]
    [InlineData("../AppData")]
    [InlineData("a/b")]
    [InlineData("")]
    public void An_id_never_leads_to_another_file(string id)
    {
        CacheImage.Cache(_ => Assert.Fail("loaded")).DownLoad(address + "11", id);
        // A bad id is refused at once, before any tick, and leaves no picture file behind.
        Assert.Single(told);
        world.Tick(0.1f);
        Assert.Empty(Directory.GetFiles(folder, "*.png*", SearchOption.AllDirectories));
    }

    [Fact]
    public void What_cannot_be_reached_is_told_once()
    {
        CacheImage.Cache(_ => Assert.Fail("loaded")).DownLoad("nowhere", "one");
        Until(() => told.Count > 0);
        Assert.Single(told);
    }
}
