namespace Tovik.Game;

/// <summary>One of the boxes that a run brings, at its minute.</summary>
public sealed class UISeasonBox : Component
{
    public Text timeText = null!;
    public Node doneGo = null!;
    public Node nextGo = null!;

    public void Show(int seconds, bool isReached, bool isNext)
    {
        timeText.text = $"{seconds / 60}:{seconds % 60:D2}";
        (doneGo.On, nextGo.On) = (isReached, isNext);
    }
}
