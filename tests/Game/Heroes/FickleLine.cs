/*
 * Puts itself between the game's Http and the sample server as soon as it is created. A test
 * counts requests with Sent, makes them fail with IsCut, or calls Hold and later Release.
 */
using Tovik.Samples;

namespace Tovik.Tests.Game.Heroes;

/// <summary>The way to the world's own server, which a test can cut, or on which it can hold answers back.</summary>
internal sealed class FickleLine : DelegatingHandler
{
    private readonly GameWorld game;
    private TaskCompletionSource? held;

    public FickleLine(GameWorld game) : base(SampleAccount.Server.Desk.Handler())
    {
        this.game = game;
        Http.Use(this);
    }

    public bool IsCut { get; set; }

    public int Sent { get; private set; }

    /// <summary>
    /// The world must stop waiting for answers, as none comes before Release.
    /// </summary>
    public void Hold() => (held, game.WaitsForAnswers) = (new(), false);

    public void Release()
    {
        held!.SetResult();
        (held, game.WaitsForAnswers) = (null, true);
        game.Live(0.3f);
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Sent++;
        // The gate is chosen on sending, so Hold does not affect earlier requests. The server has
        // already acted when an answer is held.
        var gate = held?.Task ?? Task.CompletedTask;
        var answer = IsCut ? throw new HttpRequestException("The line is cut") : await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        await gate.ConfigureAwait(false);
        return answer;
    }
}
