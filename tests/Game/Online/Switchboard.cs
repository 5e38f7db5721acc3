using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

/// <summary>Stands between the game and its server: notes what is sent, and can keep the answers waiting.</summary>
internal sealed class Switchboard : DelegatingHandler
{
    private readonly GameWorld game;
    private readonly List<(Op Op, string Text)> sent = [];
    private TaskCompletionSource? held;

    public Switchboard(GameWorld game) : base(SampleAccount.Server.Desk.Handler())
    {
        this.game = game;
        Http.Use(this);
    }

    /// <summary>The arguments of each request for that operation.</summary>
    public List<string> Sent(Op op) => [.. sent.Where(request => request.Op == op).Select(request => request.Text)];

    /// <summary>The server acts at once; only its answers wait.</summary>
    public void Hold() => (held, game.WaitsForAnswers) = (new(TaskCreationOptions.RunContinuationsAsynchronously), false);

    public void Release()
    {
        held!.SetResult();
        game.WaitsForAnswers = true;
        game.Live(0.3f);
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var envelope = Wire.Read<Envelope>(await request.Content!.ReadAsStringAsync(cancellationToken));
        sent.Add(((Op)envelope.opCode, game.Server.Settings.Cipher.AesDecrypt(envelope.body)));
        var answer = await base.SendAsync(request, cancellationToken);
        await (held?.Task ?? Task.CompletedTask).ConfigureAwait(false);
        return answer;
    }
}
