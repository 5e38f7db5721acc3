namespace Tovik.Game;

/// <summary>The two switches that stop a run: the play flag, and the clock with the speed that it goes back to.</summary>
public sealed class GameManager
{
    private float m_TimeScale = 1;

    public static GameManager Instance => Global.Of<GameManager>();

    public bool IsPlaying { get; set; }

    /// <summary>Cards hold the clock, and a dialogue only the play flag.</summary>
    public bool IsRunOn => IsPlaying && GameTime.Scale > 0;

    public void PauseGame() => IsPlaying = false;

    public void ContinueGame() => IsPlaying = true;

    public void GameOver() => IsPlaying = false;

    /// <summary>Chooses the speed of the game.</summary>
    public void SetTimeScale_Init(float scaleF) => GameTime.Scale = m_TimeScale = scaleF;

    /// <summary>Sets the clock for a while; the chosen speed is remembered.</summary>
    public void SetTimeScale_Force(float scaleF) => GameTime.Scale = scaleF;

    public void SetTimeScale_Recover() => GameTime.Scale = m_TimeScale;
}
