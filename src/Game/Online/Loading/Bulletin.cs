namespace Tovik.Game;

/// <summary>A notice that keeps the player out: the game is not open yet, or under maintenance.</summary>
public sealed class Bulletin : Component
{
    private const string Countdown = "OpenBulletin";

    public Text mesText = null!;
    public Text? timeText;

    public void ShowData(string data) => mesText.text = data;

    /// <summary>Counts down to a time in Unix seconds. What is no number gets no countdown.</summary>
    public void TimeShowData(string data)
    {
        if (timeText == null || !(timeText.Node.Parent!.On = long.TryParse(data, out var opening)))
            return;
        // The game's own clock stands still while the window is minimised.
        TimeUpdate.Instance.Regist(Countdown, Left(), _ => ShowTime(Left()), null);

        double Left() => opening - (World.Current.Clock.Utc() - DateTime.UnixEpoch).TotalSeconds;
    }

    public void Btn_OnQuitClick() => World.Current.End();

    protected override void OnDestroy() => Global<TimeUpdate>.Value?.Remove(Countdown);

    private void ShowTime(double left)
    {
        var seconds = (long)Math.Max(0, left);
        timeText!.text = $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";
    }
}
