using System.Net;
using System.Net.Sockets;

namespace Tovik.Tests.Game.Online;

/// <summary>Lies on the way to a payment socket, and can swallow all that it is given without a word to either side.</summary>
internal sealed class Relay : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly IPEndPoint target;

    public Relay(string target)
    {
        this.target = IPEndPoint.Parse(target);
        listener.Start();
        _ = Accept();
    }

    public string Address => $"{listener.LocalEndpoint}";

    /// <summary>Its lines stay open, and new ones are let in.</summary>
    public volatile bool swallows;

    public void Dispose() => listener.Dispose();

    private async Task Accept()
    {
        while (true)
        {
            TcpClient game, server = new();
            try
            {
                game = await listener.AcceptTcpClientAsync();
            }
            catch (Exception error) when (error is SocketException or ObjectDisposedException)
            {
                return;
            }
            await server.ConnectAsync(target);
            _ = Pass(game, server);
            _ = Pass(server, game);
        }
    }

    private async Task Pass(TcpClient from, TcpClient to)
    {
        var bytes = new byte[4096];
        try
        {
            while (await from.GetStream().ReadAsync(bytes) is > 0 and var count)
                if (!swallows)
                    await to.GetStream().WriteAsync(bytes.AsMemory(0, count));
        }
        catch (Exception error) when (error is IOException or InvalidOperationException)
        {
            // One side has gone.
        }
        if (!swallows)
            to.Dispose();
    }
}
