namespace Tovik.Game.Screens;

/// <summary>The screen of a run: level and experience, time, gold and kills, the boss's HP and the buttons.</summary>
public sealed partial class PlayWindow : Component
{
    public List<UIPlayWindowBoxShow> boxList = [];

    public static PlayWindow? Instance
    {
        get => Global<PlayWindow>.Value;
        private set => Global<PlayWindow>.Value = value;
    }

    protected override void OnWake() => Instance = this;

    /// <summary>Fills the bar; a full one takes the next level and calls back with the experience that is left.</summary>
    public void FillInfoShow(float percent, Action<int> cb) { }

    public void RefreshLevel(int level) { }

    public void OnShowBossBar(bool isBoss) { }

    public void OnRefreshBossHp(float percent) { }

    public void AnimationPlay(bool isDown) { }

    public void SetEatExpHintActive(bool isActive) { }

    public void AddBossBox() { }

    public void StartInitInfo() { }

    public void RefreshMushroomText() { }

    public void RefreshSpeedText() { }
}
