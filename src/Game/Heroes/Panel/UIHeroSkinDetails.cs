/*
 * Show draws the whole line from the given hero and skin and keeps no state of its own, so the
 * panel can call it even while the hero tab is open.
 */
namespace Tovik.Game;

/// <summary>The hero panel's line about the skin that is shown: what it gives, and the button that unlocks it.</summary>
public sealed class UIHeroSkinDetails : Component
{
    private const int AlwaysText = 9511028;
    private const int OnceOwnedText = 9511029;

    public Text skinNameText = null!;
    public List<Text> entryTextList = [];
    public Node noEntryGo = null!;
    public Text alwaysText = null!;
    public Node wornGo = null!;
    public Node unlockedGo = null!;
    public Node unlockedRedPointGo = null!;
    public UICurrencyPayShow price = null!;

    public void Show(HeroData hero, HeroSkinInfo skin)
    {
        skinNameText.Show(skin.nameId);
        noEntryGo.On = skin.entryList.Count == 0;
        alwaysText.Node.On = !noEntryGo.On;
        alwaysText.Show(hero.isUnlocked ? AlwaysText : OnceOwnedText);
        foreach (var (i, line) in entryTextList.Index())
            line.text = i < skin.entryList.Count ? PerkText.Of(skin.entryList[i], PerkText.Accent) : "";
        // A locked hero has a skinId too, his first skin, which must not count as worn.
        wornGo.On = hero.isUnlocked && hero.skinId == skin.skinId;
        unlockedGo.On = !hero.skinList.Contains(skin.skinId);
        price.Show(skin.skinPieceId, skin.costNum);
        unlockedRedPointGo.On = price.IsMet;
    }
}
