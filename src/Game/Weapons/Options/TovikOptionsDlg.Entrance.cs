using System.Numerics;

namespace Tovik.Game;

// How cards come and go, and the finger that points at the first one ever.
public sealed partial class TovikOptionsDlg
{
    private const float Flight = 0.3f;
    private const float Apart = 0.07f;
    private const float Fade = 0.15f;
    private const float Away = 1100;
    private const float Middle = 31;
    private const int SecondGame = 2;

    private static readonly Vector2 BelowCard = new(0, -160);

    /// <summary>The words above the cards.</summary>
    public Node title = null!;

    /// <summary>Everything that is seen.</summary>
    public Group whole = null!;

    private Tween entrance;
    private Tween fading;

    private void Appear()
    {
        fading.Stop();
        (whole.alpha, whole.touch) = (0, true);
        fading = whole.Node.Motion().Real().FadeTo(1, Fade);
    }

    /// <summary>The run goes on already while the last of it fades.</summary>
    private void Vanish()
    {
        entrance.Stop();
        fading.Stop();
        whole.touch = false;
        fading = whole.Node.Motion().Real().FadeTo(0, Fade).Then(() => Node.On = false);
    }

    private void PlayEntrance()
    {
        title.Scale = new(0.3f);
        title.Motion().Real().ScaleTo(1, Flight).Ease(Ease.OutBack);
        PlayDeal();
    }

    /// <summary>The cards fly in, one after another, and can be pressed once all lie still.</summary>
    private void PlayDeal()
    {
        entrance.Stop();
        buttons.Area!.Deaf = true;
        fingerHintGo.On = false;
        // Fewer cards stand in the middle too.
        var (first, last) = (itemList[0].Node, itemList.FindLast(item => item.Node.On)!.Node);
        fatherTf.Area!.Offset = fatherTf.Area.Offset with { Y = Middle - (first.Area!.Offset.Y + last.Area!.Offset.Y) / 2 };
        for (var i = 0; i < itemList.Count; i++)
        {
            var card = itemList[i].Node;
            card.Stop();
            card.Area!.Offset = card.Area.Offset with { X = i % 2 == 0 ? -Away : Away };
            card.Motion().Real().Wait(Apart * i).Then(() => Swish(card)).OffsetXTo(0, Flight).Ease(Ease.OutBack);
        }
        // The highlight may still stand on what deals again, for a price.
        World.Current.Keys.LeadTo(itemList[0].loadImage.Node);
        entrance = buttons.Motion().Real().Wait(Flight + Apart * itemList.Count).Then(Settle);
    }

    private static void Swish(Node card)
    {
        if (card.On)
            SoundSys.Instance?.PlaySoundByType(SoundType.CardShow);
    }

    private void Settle()
    {
        buttons.Area!.Deaf = false;
        if (Record.GetCurChapterId != 1 || AppData.Instance.playerGameTimes != SecondGame || Record.TovikSelectTimes != 1)
            return;
        if (itemList.Find(item => item.Node.On && item.type == (int)Enums.WeaponType.Region) is not { } card)
            return;
        fingerHintGo.On = true;
        fingerHintGo.Area!.Place = card.Node.Area!.Place + BelowCard;
    }
}
