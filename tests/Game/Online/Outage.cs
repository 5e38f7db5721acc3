namespace Tovik.Tests.Game.Online;

/// <summary>The server is gone for the time of one tap.</summary>
internal static class Outage
{
    /// <summary>The tap ends with the usual message, and then with the account as the server has it.</summary>
    /// <param name="losesAnswerOnly">The server does what it was asked, and is back at once.</param>
    public static void Refuses(GameWorld game, string button, bool losesAnswerOnly = false)
    {
        game.Live(0.6f);
        var line = new FlakyLine { IsCut = !losesAnswerOnly, LosesNext = losesAnswerOnly };
        game.Tap(button);
        game.Until(() => game.Words.Contains("No connection. Please try again"));
        game.Live(3);
        line.IsCut = false;
        Settle(game);
    }

    /// <summary>The server is back, and tells what the account has before the next press counts.</summary>
    public static void Settle(GameWorld game)
    {
        game.Live(3);
        game.Errors.RemoveAll(error => error.Contains(FlakyLine.Down));
    }
}
