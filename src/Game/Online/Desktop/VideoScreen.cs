namespace Tovik.Game;

/// <summary>A rewarded video: a little scene of the game's own pictures. Whoever leaves it early earns nothing.</summary>
public sealed class VideoScreen : PlatformScreen, IClick
{
    public const float Seconds = 5;

    private const string TurnKey = "NextVideo";

    /// <summary>They take turns.</summary>
    public Template[] scenes = [];
    public Node stage = null!;
    public Image ring = null!;
    public Text secondsText = null!;

    private float left = Seconds;

    public static VideoScreen? Playing => Global<VideoScreen>.Value;

    /// <summary>Plays the scene whose turn it is, or the one that is named.</summary>
    public static void Play(int? scene = null)
    {
        if (Playing != null)
            return;
        var screen = Global<VideoScreen>.Value = Open<VideoScreen>(nameof(VideoScreen));
        var turn = Math.Clamp(scene ?? Stored.Number(TurnKey), 0, screen.scenes.Length - 1);
        World.Current.Storage.Set(TurnKey, (turn + 1) % screen.scenes.Length);
        screen.scenes[turn].Make(screen.stage);
    }

    protected override void OnFrame()
    {
        if (IsLeaving)
            return;
        left = Math.Max(left - RealTime.Delta, 0);
        ring.fill = left / Seconds;
        secondsText.Write((int)MathF.Ceiling(left));
        if (left == 0)
            End(isWatched: true);
    }

    /// <summary>It takes what is pressed beside the way out, so that a hasty Enter doesn't leave it.</summary>
    public void OnPointerClick(Pointer pointer)
    {
    }

    public void Btn_OnCloseClick() => End(isWatched: false);

    private void End(bool isWatched) => Leave(() =>
    {
        DesktopPlatform.Answer(SdkEvent.AdResult, new AdResultResponse { isSuccess = isWatched });
        DesktopPlatform.Answer(SdkEvent.AdStatus, new AdStatusResponse { status = AdStatus.Closed });
    });
}
