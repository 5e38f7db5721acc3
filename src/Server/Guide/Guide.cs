namespace Tovik.Server;

/// <summary>How far the guide has led the player. Only the game reads the text.</summary>
public sealed class Guide : IInLogin
{
    private const int Longest = 1000;

    public string progress = "";

    public void Fill(Turn turn, LoginReply login) => login.newUserGuide = progress;

    [Operation(Op.SendGuideData)]
    public Reply Note(Turn turn, string newUserGuide)
    {
        turn.Need(newUserGuide.Length <= Longest && newUserGuide.All(letter => char.IsAsciiDigit(letter) || letter == ','), Code.NotUnderstood);
        progress = newUserGuide;
        return Reply.Done;
    }
}
