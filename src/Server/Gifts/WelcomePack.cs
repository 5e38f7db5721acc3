namespace Tovik.Server;

/// <summary>A pack that was bought. It opens a day further on each day on which the account is played.</summary>
public sealed class WelcomePack
{
    public int claimed;
    public int open = 1;

    public WelcomePackEntry ToEntry() => new("1", claimed, open);
}
