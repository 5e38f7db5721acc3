using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

/// <summary>Lies between the current world and the server of its account, listens, and lets the test disturb one operation, or all.</summary>
internal sealed class FlakyLine : DelegatingHandler
{
    public const string Down = "The line is down";

    private readonly List<(Op Op, string Text)> heard = [];
    private readonly AES_Crypt cipher = SampleAccount.Server.Settings.Cipher;
    private TaskCompletionSource gate = new();
    private GameWorld? waiting;

    public FlakyLine() : base(SampleAccount.Server.Desk.Handler()) => Http.Use(this);

    public bool IsCut { get; set; }

    /// <summary>The next answer is lost, whatever it answers.</summary>
    public bool LosesNext { get; set; }

    /// <summary>All requests so far.</summary>
    public int Count => heard.Count;

    /// <summary>The server never hears of it.</summary>
    public Op? Blocks { get; set; }

    /// <summary>The server does it, but its answer is lost.</summary>
    public Op? Loses { get; set; }

    /// <summary>The server does it, and its answer waits for <see cref="Release"/>. The world must not wait for answers meanwhile.</summary>
    public Op? Holds { get; set; }

    /// <summary>The arguments of each such request so far.</summary>
    public List<string> Heard(Op op) => [.. heard.Where(request => request.Op == op).Select(request => request.Text)];

    /// <summary>All answers wait, and the game goes on without them.</summary>
    public void HoldAll(GameWorld game) => (waiting, game.WaitsForAnswers) = (game, false);

    public void Release()
    {
        (var open, gate, Holds, var game, waiting) = (gate, new(), null, waiting, null);
        open.SetResult();
        game?.WaitsForAnswers = true;
        game?.Live(0.3f);
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // What the store has to say takes another way.
        if (request.Content == null || request.RequestUri!.AbsolutePath.EndsWith(Addresses.PayFinish, StringComparison.Ordinal))
            return await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        var envelope = Wire.Read<Envelope>(await request.Content.ReadAsStringAsync(cancellationToken).ConfigureAwait(false));
        var op = (Op)envelope.opCode;
        var (isLost, held) = (op == Loses || LosesNext, op == Holds || waiting != null ? gate.Task : Task.CompletedTask);
        LosesNext = false;
        heard.Add((op, cipher.AesDecrypt(envelope.body)));
        if (op == Blocks || IsCut)
            throw new HttpRequestException(Down);
        var answer = await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        await held.ConfigureAwait(false);
        return isLost ? throw new HttpRequestException(Down) : answer;
    }
}
