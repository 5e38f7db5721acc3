/*
 * Runs one TCP connection as a single background task. The constructor starts `Live`, which
 * connects, sends preamble and greeting, then queues each frame's payload until an exception ends
 * it. `Send` and `Settle` are called from outside and share volatile state with that task. A line
 * that has ended isn't restarted; its owner makes a new one.
 */
using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;

namespace Tovik.Game;

/// <summary>One connection from its making to its end. It lives on the pool's threads, and so touches nothing but two queues.</summary>
internal sealed class SocketLine : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly Socket socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
    private readonly ConcurrentQueue<string> complaints;
    private readonly Task life;
    /// <summary>
    /// Unfinished from the start, so `Settle` also waits for the answer to the login greeting.
    /// </summary>
    private volatile TaskCompletionSource answered = new();
    private volatile bool isGreeted;
    private volatile bool isClosed;

    public SocketLine(string address, string preamble, Frame greeting, ConcurrentQueue<string> received, ConcurrentQueue<string> complaints)
    {
        this.complaints = complaints;
        life = Task.Run(() => Live(address, [.. Encoding.ASCII.GetBytes(preamble), .. greeting.ToBytes()], received));
    }

    /// <summary>
    /// `Live` catches its own exceptions, so a failed connection also counts as completed.
    /// </summary>
    public bool Ended => life.IsCompleted;

    /// <summary>Nothing is sent before the greeting.</summary>
    public void Send(Frame frame)
    {
        if (!isGreeted || Ended)
            return;
        // Renewed before sending: the answer may arrive on another thread at once, and would
        // otherwise complete the old source.
        answered = new();
        socket.Send(frame.ToBytes(), SocketFlags.None, out _);
    }

    public void Settle()
    {
        // `WaitAny` gives -1 after five seconds; marking the greeting answered then keeps later
        // calls from waiting again until the next `Send`.
        if (!answered.Task.IsCompleted && !Ended && Task.WaitAny([answered.Task, life], Patience) < 0)
            answered.TrySetResult();
    }

    public void Dispose()
    {
        // Set before the socket goes, so the exception this causes in `Live` isn't queued as a
        // complaint.
        isClosed = true;
        socket.Dispose();
    }

    private async Task Live(string address, byte[] opening, ConcurrentQueue<string> received)
    {
        try
        {
            // Splits at the last colon: "host:9000" gives "host" and 9000.
            var colon = address.LastIndexOf(':');
            await socket.ConnectAsync(address[..colon], Common.ParseInt(address.AsSpan(colon + 1)));
            await using var stream = new NetworkStream(socket);
            await stream.WriteAsync(opening);
            isGreeted = true;
            while (true)
            {
                var frame = await Frame.ReadAsync(stream);
                // Queued before `answered` completes, so the message is there when `Settle`
                // returns.
                received.Enqueue(frame.payload.Replace('\0', '\n'));
                // A paid order is pushed by the server and answers no greeting.
                if (frame.opCode != Frame.OrderPaid)
                    answered.TrySetResult();
            }
        }
        // An address that is none fails like one that can't be reached; the heartbeat tries again.
        catch (Exception error)
        {
            // A closed line or the end of the stream is an ordinary end; otherwise `isGreeted`
            // tells a receive error from a failed connection.
            if (!isClosed && error is not EndOfStreamException)
                complaints.Enqueue((isGreeted ? "接收数据异常：" : "连接失败...") + error.Message);
        }
    }
}
