using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Tovik.Server;

/// <summary>The payment socket's port: a line for each game that connects.</summary>
internal sealed class SocketDoor : IDisposable
{
    private readonly TcpListener listener;
    private readonly CancellationTokenSource closing = new();
    private readonly ConcurrentDictionary<Task, bool> lines = new();
    private readonly Task accepting;

    /// <param name="port">0 for a free one.</param>
    public SocketDoor(Realm realm, Cashier cashier, int port)
    {
        listener = new TcpListener(IPAddress.Loopback, port);
        listener.Start();
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        accepting = Task.Run(() => Accept(realm, cashier));
    }

    public int Port { get; }

    public void Dispose()
    {
        closing.Cancel();
        accepting.Wait();
        listener.Dispose();
        Task.WaitAll(lines.Keys);
        closing.Dispose();
    }

    private async Task Accept(Realm realm, Cashier cashier)
    {
        while (!closing.IsCancellationRequested)
        {
            try
            {
                var socket = await listener.AcceptSocketAsync(closing.Token);
                var line = new SocketLine(socket, realm, cashier).Serve(closing.Token);
                lines[line] = true;
                _ = line.ContinueWith(ended => lines.TryRemove(ended, out _), TaskScheduler.Default);
            }
            catch (Exception error) when (error is OperationCanceledException or SocketException)
            {
                // The door closes, or a caller has hung up before he was let in.
            }
        }
    }
}
