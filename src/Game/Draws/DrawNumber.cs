namespace Tovik.Game;

/// <summary>Says on a button how many prizes it draws, in whatever language the player reads.</summary>
public sealed class DrawNumber : Component
{
    private const int DrawText = 9631015;

    public int number = 1;

    protected override void OnEnable()
    {
        LanguageMgr.Instance.RefreshTextEvent += Write;
        Write();
    }

    protected override void OnDisable() => LanguageMgr.Instance.RefreshTextEvent -= Write;

    private void Write() => Get<Text>()!.text = LanguageMgr.Format(DrawText, number);
}
