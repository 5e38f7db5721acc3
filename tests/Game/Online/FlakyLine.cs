using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

/// <summary>Lies between the current world and the server of its account, listens, and lets the test disturb one operation.</summary>
internal sealed class FlakyLine : DelegatingHandler
{
    private readonly List<(Op Op, string Text)> heard = [];
    private readonly AES_Crypt cipher = SampleAccount.Server.Settings.Cipher;
    private TaskCompletionSource gate = new();

    public FlakyLine() : base(SampleAccount.Server.Desk.Handler()) => Http.Use(this);

    /// <summary>The server never hears of it.</summary>
    public Op? Blocks { get; set; }

    /// <summary>The server does it, but its answer is lost.</summary>
    public Op? Loses { get; set; }

    /// <summary>The server does it, and its answer waits for <see cref="Release"/>. The world must not wait for answers meanwhile.</summary>
    public Op? Holds { get; set; }

    /// <summary>The arguments of each such request so far.</summary>
    public List<string> Heard(Op op) => [.. heard.Where(request => request.Op == op).Select(request => request.Text)];

    public void Release()
    {
        (var open, gate, Holds) = (gate, new(), null);
        open.SetResult();
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (request.Content == null)
            return await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        var envelope = Wire.Read<Envelope>(await request.Content.ReadAsStringAsync(cancellationToken).ConfigureAwait(false));
        var op = (Op)envelope.opCode;
        var (isLost, held) = (op == Loses, op == Holds ? gate.Task : Task.CompletedTask);
        heard.Add((op, cipher.AesDecrypt(envelope.body)));
        if (op == Blocks)
            throw new HttpRequestException("The line is down");
        var answer = await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        await held.ConfigureAwait(false);
        return isLost ? throw new HttpRequestException("The line is down") : answer;
    }
}
