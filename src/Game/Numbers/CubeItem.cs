using System.Numerics;

namespace Tovik.Game;

/// <summary>A creature on its tile.</summary>
public sealed class CubeItem : Component
{
    private const float Near = 0.5f;

    private static readonly Color Dim = new(0.4f, 0.4f, 0.45f);

    public Image bgImage = null!;
    public Text numText = null!;
    public Image glowImage = null!;
    public Image raysImage = null!;
    public Text pointsText = null!;

    /// <summary>Can be chosen for a tool.</summary>
    public Node choice = null!;
    public Node chosenGo = null!;

    /// <summary>A picture for each level.</summary>
    public List<Picture> spriteList = [];

    /// <summary>Tens of units a second: the longest slide takes 0.12 s.</summary>
    public int moveSpeed = 630;

    private Vector2 targetV3;

    /// <summary>The cell on which it stands, or to which it is moving.</summary>
    public int Cell { get; private set; }

    public int num { get; private set; }

    public bool moveBool { get; private set; }

    /// <summary>The tile with which it becomes one when it arrives.</summary>
    public CubeItem? Into { get; private set; }

    public void Init(int cell, Vector2 place, int level)
    {
        Node.Stop();
        Node.On = true;
        Node.Scale = Vector3.One;
        Cell = cell;
        Into = null;
        moveBool = false;
        targetV3 = place;
        Node.Area!.Offset = place;
        glowImage.Node.On = raysImage.Node.On = pointsText.Node.On = choice.On = chosenGo.On = false;
        ChangeBG(level);
    }

    /// <summary>A new tile pops up.</summary>
    public void Appear()
    {
        Node.Scale = new(0.2f);
        Node.Motion().Real().ScaleTo(1, 0.16f).Ease(Ease.OutBack);
    }

    public void ChangeBG(int level)
    {
        num = level;
        bgImage.picture = spriteList[level - 1];
        numText.Write(level);
    }

    /// <summary>Whether it can be chosen while a tool is used; what can't be is dim.</summary>
    public void Offer(bool canBeChosen, bool isChoosing)
    {
        (choice.On, chosenGo.On) = (canBeChosen, false);
        bgImage.color = canBeChosen || !isChoosing ? Color.White : Dim;
    }

    public void Btn_OnChooseClick() => Node.Up<MiniGames2048Dlg>()!.Choose(this);

    public void MoveInit(int cell, Vector2 place, CubeItem? into)
    {
        (Cell, targetV3, Into) = (cell, place, into);
        moveBool = true;
    }

    /// <summary>A step of the slide. True when it has arrived.</summary>
    public bool MoveIng(float seconds)
    {
        var left = targetV3 - Node.Area!.Offset;
        var (distance, step) = (left.Length(), seconds * moveSpeed * 10);
        if (distance - step > Near)
        {
            Node.Area.Offset += left / distance * step;
            return false;
        }
        Node.Area.Offset = targetV3;
        moveBool = false;
        return true;
    }

    /// <summary>Grows by the tile that has come to it.</summary>
    public void AddNum()
    {
        ChangeBG(num + 1);
        CoverNeighbours();
        Node.Stop();
        Node.Motion().Real().ScaleTo(1.2f, 0.07f).ScaleTo(1, 0.14f).Ease(Ease.InOutSine);
        pointsText.Write(['+', (char)('0' + num - 1)]);
        Rise(pointsText);
        if (num < BoardTile.Paying)
            return;
        Flare(glowImage, 0.6f);
    }

    /// <summary>The best creature so far.</summary>
    public void Shine()
    {
        CoverNeighbours();
        Flare(raysImage, 1.2f);
        raysImage.Node.Scale = new(0.3f);
        raysImage.Motion().Real().ScaleTo(1, 0.35f).Ease(Ease.OutBack);
    }

    public void CoverNeighbours() => Node.Index = Node.Parent!.Children.Count - 1;

    private static void Flare(Image light, float seconds)
    {
        light.Node.On = true;
        light.Node.Stop();
        light.color = light.color with { A = 1 };
        light.Motion().Real().FadeTo(0, seconds);
    }

    private static void Rise(Text text)
    {
        text.Node.On = true;
        text.Node.Stop();
        text.Node.Scale = new(0.6f);
        text.Node.Area!.Offset = new(0, 80);
        text.Motion().Real().OffsetYTo(140, 0.45f).Ease(Ease.OutQuad);
        text.Motion().Real().ScaleTo(1, 0.1f).Wait(0.3f).ScaleTo(0, 0.12f);
    }
}
