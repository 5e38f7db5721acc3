namespace Tovik.Server;

/// <summary>
/// A feature's share of an account. Its public fields are stored under the name of its class, so neither may be renamed;
/// their initial values are a new account. The server finds every section by itself, and all else that it implements.
/// </summary>
public interface ISection
{
    /// <summary>For initial values that come from the tables or the clock: runs once, when an account lacks the section.</summary>
    void Begin(Turn turn)
    {
    }
}
