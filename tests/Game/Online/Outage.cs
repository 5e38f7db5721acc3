using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

/// <summary>The server is gone for the time of one tap.</summary>
internal sealed class Outage(bool losesAnswerOnly) : DelegatingHandler(SampleAccount.Server.Desk.Handler())
{
    private bool isOver;

    /// <summary>The tap ends with the usual message.</summary>
    /// <param name="losesAnswerOnly">The server does what it was asked, and is back at once.</param>
    public static void Refuses(GameWorld game, string button, bool losesAnswerOnly = false)
    {
        game.Live(0.6f);
        var outage = new Outage(losesAnswerOnly);
        Http.Use(outage);
        game.Tap(button);
        game.Until(() => game.Words.Contains("No connection. Please try again"));
        game.Live(3);
        game.Errors.RemoveAll(line => line.Contains(nameof(Outage)));
        outage.isOver = true;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (isOver)
            return await base.SendAsync(request, cancellationToken);
        isOver = losesAnswerOnly;
        if (losesAnswerOnly)
            await base.SendAsync(request, cancellationToken);
        throw new HttpRequestException(nameof(Outage));
    }
}
