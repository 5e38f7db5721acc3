namespace Tovik.Game;

/// <summary>A hero in the light of his quality, with name, stars, level and strength: the head of every screen about him.</summary>
public sealed class UIHeroCard : Component
{
    private const float StarStep = 0.09f;
    private const float EffectSeconds = 1;

    /// <summary>So much of the bar is taken by its two round ends; a shorter one would be a splinter.</summary>
    private const float BarEnds = 0.14f;

    private const float UsualHeight = 640;
    private const float Largest = 1.45f;

    public Image bgLoadImage = null!;
    public List<HeroQualityLoad> hqlList = [];
    public Node podium = null!;
    public UIHeroFigure figure = null!;
    public Text nameText = null!;
    public List<UIStarItem> starList = [];
    public Text lvText = null!;
    public Image fillImage = null!;
    public UICountingText powerText = null!;
    public UICountingText hpText = null!;
    public Text powerGainText = null!;
    public Text hpGainText = null!;
    public Node effectGo = null!;

    private int heroId;
    private int stars;
    private Routine? hideCoro;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    /// <summary>As the player has him.</summary>
    public void Show(HeroData hero, int skinId) =>
        Show(hero.Row, skinId, hero.gradeLevel, hero.level, Profile.CalculateHeroBasePower(hero.heroId), Profile.CalculateHeroBaseHp(hero.heroId));

    /// <summary>What has changed about the same hero moves there; another one simply stands there.</summary>
    public void Show(HeroInfo hero, int skinId, int grade, int level, int power, int hp)
    {
        if (hero.heroId != heroId)
        {
            (heroId, stars) = (hero.heroId, 0);
            powerText.Set(power);
            hpText.Set(hp);
        }
        HeroQualityLoad.Paint(bgLoadImage, hqlList, hero.qua);
        figure.Show(skinId);
        nameText.Show(hero.nameId);
        lvText.text = $"{level}/{hero.TopLevel}";
        fillImage.fill = float.Lerp(BarEnds, 1, (float)level / hero.TopLevel);
        powerText.Show(power);
        hpText.Show(hp);
        ShowStars(grade, hero.TopGrade);
    }

    /// <summary>What the next level adds; null where there is none.</summary>
    public void ShowGain((int Power, int Hp)? gain)
    {
        powerGainText.Node.On = hpGainText.Node.On = gain != null;
        if (gain is var (power, hp))
            (powerGainText.text, hpGainText.text) = (Gain(power), Gain(hp));
    }

    /// <summary>Sparks rise around him.</summary>
    public void Sparkle()
    {
        hideCoro?.Stop();
        effectGo.On = false;
        hideCoro = Run(Effect());
    }

    // On a tall display he grows with the card.
    protected override void OnLateFrame() => podium.Scale = new(Math.Clamp(Node.Area!.Extent.Y / UsualHeight, 1, Largest));

    protected override void OnDisable() => (heroId, effectGo.On) = (0, false);

    private static string Gain(int gain) => $" ({PerkText.Gain(gain)})";

    private void ShowStars(int lit, int count)
    {
        foreach (var (i, star) in starList.Index())
        {
            star.Node.On = i < count;
            if (i >= lit)
                star.SetActive(false);
            else if (i >= stars)
                star.Drop((i - stars + 1) * StarStep);
        }
        stars = lit;
    }

    private IEnumerator<Wait> Effect()
    {
        effectGo.On = true;
        yield return Wait.Real(EffectSeconds);
        effectGo.On = false;
    }
}
