namespace Tovik.Game;

/// <summary>A place of the story's panel: who speaks, and what he says.</summary>
public sealed class UIStoryItem : Component
{
    public UITextEffects textEffect = null!;

    /// <summary>The hero, on the left; where the others stand, on the right. The narrator has neither, and no name.</summary>
    public Image? iconImage;
    public Node? posTrans;
    public Text? nameText;

    private Node? speakGo;

    public void SetIcon(StoryInfo line)
    {
        textEffect.Clear();
        if (iconImage != null)
            ShowHero(iconImage);
        if (posTrans == null)
            return;
        speakGo?.Destroy();
        speakGo = ConfigAssetsMgr.Instance._storyTemplateConfig.GetObject(line.templateName)?.Make(posTrans);
        if (speakGo?.Get<StorySpeaker>() is { } speaker)
            nameText?.Show(speaker.nameId);
    }

    public void StartWriting(int desId, Action cb) => textEffect.StartEffect(LanguageMgr.GetMessageByTextId(desId), cb);

    public void NextClick() => textEffect.ShowAllString();

    private void ShowHero(Image image)
    {
        var profile = PlayerDataMgr.Instance;
        image.picture = Pictures.Find($"figures/Skin_{profile.CurSkinId}") ?? image.picture;
        if (ConfigAssetsMgr.Instance._heroConfig.GetInfo(profile.curHeroId) is { } hero)
            nameText?.Show(hero.nameId);
    }
}
