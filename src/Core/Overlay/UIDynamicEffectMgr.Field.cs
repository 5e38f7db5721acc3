using System.Numerics;

namespace Tovik.Core;

// What belongs to places on the field. It is placed at the end of a frame, when the camera has moved, or it would tremble.
public sealed partial class UIDynamicEffectMgr
{
    /// <summary>So many texts of a kind at once can still be read; a storm of hits would hide the fight behind its digits.</summary>
    private const int MostTexts = 36;
    private const float HeroMiddle = 40;
    private const float HeroRoom = 120;

    public Template hpTextGo = null!;
    public Template criticalTextGo = null!;
    public Template seckillTextGo = null!;
    public Template missTextGo = null!;
    public Node enemyTextParentTrans = null!;
    public Template playerHpGo = null!;
    public Template boxHintGo = null!;

    private readonly Dictionary<string, List<ShowWave>> enemyShowDic = [];

    /// <summary>Kinds of which no text is free before the frame ends.</summary>
    private readonly List<Template> usedUp = [];
    private readonly List<UIBoxHint> boxList = [];
    private PlayerHP? playerHp;
    private Node? hero;

    /// <summary>The damage of a hit; its multiplier picks the colour.</summary>
    public void CreateEnemyHpGo(int num, Node targetTrans, bool isCritical, float percent)
    {
        if (FreeText(isCritical ? criticalTextGo : hpTextGo, targetTrans) is not { } text)
            return;
        Span<char> digits = stackalloc char[Common.LongestNumber];
        text.ShowText(digits[..Common.WriteNumber(Math.Max(1, num), digits)], percent, targetTrans.Position);
    }

    public void CreateSeckillGo(Node targetTrans) => FreeText(seckillTextGo, targetTrans)?.ShowText("", 1, targetTrans.Position);

    public void CreateMissGo(Node targetTrans) => FreeText(missTextGo, targetTrans)?.ShowText("Miss", 1, targetTrans.Position);

    /// <summary>The first text of a kind that is free.</summary>
    public ShowWave? GetShowWaveByDic(string showName)
    {
        foreach (var text in TextsOf(showName))
            if (!text.isMoveUpdate)
                return text;
        return null;
    }

    /// <summary>Bends a place around the hero, so that no number hides him.</summary>
    public Vector2 BesideHero(Vector2 at)
    {
        if (playerHp == null)
            return at;
        var middle = playerHp.Node.Area!.Offset + new Vector2(0, HeroMiddle);
        var away = Vector2.Distance(at, middle);
        return away is > 0 and < 2 * HeroRoom ? middle + (at - middle) / away * (HeroRoom + away / 2) : at;
    }

    public void CreatePlayerHP(Node hero)
    {
        DestroyPlayerHp();
        this.hero = hero;
        playerHp = playerHpGo.Model.Copy(Node, true).Get<PlayerHP>()!;
        ShowPlayerHp();
    }

    public void UpdatePlayerHp(float percent) => playerHp?.FillInfoShow(percent);

    public void UpdatePlayerHpShield(float percent) => playerHp?.FillInfoShowShield(percent);

    public void DestroyPlayerHp()
    {
        playerHp?.Node.Destroy();
        playerHp = null;
    }

    /// <summary>Points from an edge of the canvas to a box that lies beyond it.</summary>
    public UIBoxHint CreateBoxHint(Vector2 pos, Vector3 dir)
    {
        var hint = boxHintGo.Model.Copy(Node, false).Get<UIBoxHint>()!;
        hint.SetDirection(pos, dir);
        hint.Node.On = true;
        boxList.Add(hint);
        return hint;
    }

    public void RemoveBox(UIBoxHint? box)
    {
        if (box != null && boxList.Remove(box))
            box.Node.Destroy();
    }

    /// <summary>The run is over: nothing of the hero, his boxes and its banners stays.</summary>
    public void ClearBox()
    {
        DestroyPlayerHp();
        for (var i = boxList.Count - 1; i >= 0; i--)
            boxList[i].Node.Destroy();
        boxList.Clear();
        foreach (var banner in banners.Where(banner => banner.Exists()))
            banner.Destroy();
        banners.Clear();
    }

    private ShowWave? FreeText(Template template, Node target)
    {
        if (usedUp.Contains(template))
            return null;
        if (GetShowWaveByDic(template.Name) is { } free)
            return free;
        var texts = TextsOf(template.Name);
        if (texts.Count >= MostTexts)
        {
            usedUp.Add(template);
            return null;
        }
        var node = template.Model.Copy(enemyTextParentTrans, true);
        node.Area!.Offset = WorldToScreen(target);
        node.Scale = Vector3.Zero;
        var text = node.Get<ShowWave>()!;
        texts.Add(text);
        return text;
    }

    private List<ShowWave> TextsOf(string showName)
    {
        if (!enemyShowDic.TryGetValue(showName, out var texts))
            enemyShowDic.Add(showName, texts = []);
        return texts;
    }

    private void ShowPlayerHp()
    {
        if (playerHp != null && hero.Exists())
            playerHp.Node.Area!.Offset = WorldToScreen(hero!);
    }

    private IEnumerator<Wait> FollowField()
    {
        while (true)
        {
            yield return Wait.FrameEnd;
            ShowPlayerHp();
            usedUp.Clear();
            foreach (var texts in enemyShowDic.Values)
                foreach (var text in texts)
                    text.UpdateMove();
        }
    }
}
