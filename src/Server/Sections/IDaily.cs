namespace Tovik.Server;

/// <summary>A section that turns over at midnight.</summary>
public interface IDaily : ISection
{
    /// <summary>Runs once, before the account's first operation of a day, however many days have passed.</summary>
    /// <param name="last">The day before on which it was played; long ago for a new account.</param>
    void NewDay(Turn turn, Day last);

    /// <summary>The date was wrong, and some of what seemed over is not.</summary>
    /// <param name="last">A later day than today.</param>
    void SetBack(Turn turn, Day last)
    {
    }
}
