using System.Numerics;

namespace Tovik.Game;

/// <summary>A bubble beside a box, with all that may be in it.</summary>
public sealed class BoxTip : Component
{
    private const float Widest = 530;
    private const float Head = 140;
    private const float Line = 170;
    private const int Columns = 4;

    /// <summary>So much of the box can still be seen.</summary>
    private const float Aside = 110;

    public Node boxTipCenter = null!;
    public Node boxTipList = null!;
    public Template boxTipItem = null!;

    /// <summary>A chance to catch up comes with it.</summary>
    public Node buKaiTip2 = null!;

    public void Show(Node box, List<SurprisedBoxHave> contents, bool withChance = false)
    {
        Node.On = true;
        foreach (var cell in boxTipList.Children.ToArray())
            cell.Destroy();
        foreach (var one in contents)
            boxTipItem.Make(boxTipList).Get<BoxTipItem>()!.Init(one);
        buKaiTip2.On = withChance;
        boxTipCenter.Position = box.Position;
        var (area, height) = (boxTipCenter.Area!, Head + Line * ((contents.Count + Columns - 1) / Columns));
        area.Size = new(area.Size.X, height);
        var (place, half) = (area.Offset, area.Size.X / 2);
        // Towards the middle of the page.
        area.Offset = new(Math.Clamp(place.X, half - Widest, Widest - half), place.Y + (place.Y > 0 ? -1 : 1) * (height / 2 + Aside));
        boxTipCenter.Stop();
        boxTipCenter.Scale = new Vector3(0.4f);
        boxTipCenter.Motion().Real().ScaleTo(1, 0.2f).Ease(Ease.OutBack);
    }

    public void Btn_OnTipCloseClick() => Node.On = false;
}
