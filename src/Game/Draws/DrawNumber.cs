namespace Tovik.Game;

/// <summary>Says on a button how many prizes it draws, in whatever language the player reads.</summary>
public sealed class DrawNumber : Component
{
    private const int DrawText = 9631015;

    public int number = 1;

    protected override void OnEnable() => Get<Text>()!.Show(() => LanguageMgr.Format(DrawText, number));
}
