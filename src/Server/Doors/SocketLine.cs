/*
 * Runs one connection as two halves: Listen reads and judges frames, Speak writes what Send has
 * put in the outbox. They share one cancellation source, so when either half ends, the other is
 * stopped too. The first frame must be a login, which binds the line to its session at the
 * cashier; each later frame must name that same session.
 */
using System.Net.Sockets;
using System.Text;
using System.Threading.Channels;

namespace Tovik.Server;

/// <summary>One game's connection to the payment socket. A wrong preamble, session or length ends it.</summary>
internal sealed class SocketLine(Socket socket, Realm realm, Cashier cashier)
{
    private static readonly TimeSpan TimeToGreet = TimeSpan.FromSeconds(30);

    private readonly Channel<Frame> outbox = Channel.CreateUnbounded<Frame>();

    private bool hasPushed;

    public long AccountId { get; private set; }

    /// <summary>The session that it was opened with.</summary>
    public string Session { get; private set; } = "";

    public void Send(int opCode, Reply reply)
    {
        // Set before the frame is queued, so that it cannot be on its way while the flag is still
        // down.
        hasPushed |= opCode == Frame.OrderPaid;
        outbox.Writer.TryWrite(new Frame(opCode, Wire.Write(new Verdict(reply).ToAnswer(opCode, realm.Settings.Cipher))));
    }

    public async Task Serve(CancellationToken closing)
    {
        using var ending = CancellationTokenSource.CreateLinkedTokenSource(closing);
        await using var stream = new NetworkStream(socket, ownsSocket: true);
        // Both halves must be over before the stream is disposed, which also closes the socket.
        await Task.WhenAll(UntilEnd(() => Listen(stream, ending), ending), UntilEnd(() => Speak(stream, ending.Token), ending));
    }

    private async Task UntilEnd(Func<Task> half, CancellationTokenSource ending)
    {
        try
        {
            await half();
        }
        catch (Exception error) when (error is IOException or SocketException or OperationCanceledException or FormatException or Refusal)
        {
            // The game has gone, or it is none of ours.
        }
        catch (Exception error)
        {
            realm.Options.Log(true, $"The payment socket failed: {error}");
        }
        // Each half passes here, so Unbind is called twice for a line, even for one that was never
        // bound.
        cashier.Unbind(this);
        await ending.CancelAsync();
    }

    private async Task Listen(Stream stream, CancellationTokenSource ending)
    {
        socket.NoDelay = true;
        // One limit covers the preamble and the first login together; it is lifted once the line
        // is bound.
        ending.CancelAfter(TimeToGreet);
        var preamble = new byte[Encoding.UTF8.GetByteCount(realm.Settings.preamble)];
        await stream.ReadExactlyAsync(preamble, ending.Token);
        if (!Secrets.Match(Encoding.UTF8.GetString(preamble), realm.Settings.preamble))
            return;
        while (true)
        {
            var frame = await Frame.ReadAsync(stream, ending.Token);
            var session = Wire.Read<Greeting>(realm.Settings.Cipher.AesDecrypt(frame.payload)).session;
            var id = realm.IdOf(session);
            var isBound = Session != "";
            // A bound line may log in again with its own session, and is then answered and
            // delivered to once more.
            if (isBound ? session != Session : frame.opCode != Frame.LogIn)
                return;
            if (!isBound)
            {
                (AccountId, Session) = (id, session);
                ending.CancelAfter(Timeout.InfiniteTimeSpan);
                cashier.Bind(this);
            }
            if (hasPushed && frame.opCode == Frame.Heartbeat)
            {
                // Lowered before the wait, so a push that is sent during Confirm raises it again
                // for the next heartbeat.
                hasPushed = false;
                await cashier.Confirm(this);
            }
            if (frame.opCode is Frame.LogIn or Frame.Heartbeat)
                Send(frame.opCode, Reply.None);
            // Comes after Send, so the login's answer is in the outbox before anything that
            // Deliver sends.
            if (frame.opCode == Frame.LogIn)
                await cashier.Deliver(this, isNew: true);
        }
    }

    private async Task Speak(Stream stream, CancellationToken ending)
    {
        await foreach (var frame in outbox.Reader.ReadAllAsync(ending))
            await stream.WriteAsync(frame.ToBytes(), ending);
    }
}
