/*
 * Shows one daily effect, at once or after a roll of two faces that lie one pitch apart. InitData
 * sets how many wraps the roll lasts, and OnFrame moves both faces until that shared count reaches
 * 0. Stand then puts the real icon back in place, and a sound, a swell and a shake follow.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>One of the day's effects. A new one rolls in like the reel of a slot machine.</summary>
public sealed class UIDailyBuffItem : ItemFace
{
    /// <summary>From one face of the reel to the next.</summary>
    private const float Pitch = 140;
    private const int Family = 6;
    private const float Shake = 0.025f;

    public Image iconImage_2 = null!;

    /// <summary>What it does, once the reel stands.</summary>
    public Text describeText = null!;
    public float speed = 2000;
    public Clip? tickClip;
    public Clip? stopClip;

    private int m_BuffId;
    private int times;
    private Tween m_Sequence;

    public bool IsRolling => times > 0;

    /// <param name="index">Cells further along roll longer.</param>
    public void InitData(int id, int index, bool isTween)
    {
        (m_BuffId, times) = (id, isTween ? index * 2 + 20 : 0);
        // A tween stopped midway can leave the icon swollen or tilted, so scale and rotation are
        // reset after it.
        m_Sequence.Stop();
        (iconImage.Node.Scale, loadImage.Node.LocalRotation) = (Vector3.One, Quaternion.Identity);
        Stand();
    }

    /// <summary>Handicaps roll among handicaps, blessings among blessings.</summary>
    public int RandomBuffId() => m_BuffId / 1000 * 1000 + Rand.Int(1, Family + 1);

    public void Btn_OnShowClick()
    {
        if (!IsRolling)
            UIMgr.Instance.ShowTip(UITipId.ShowDescribe, new UIMgr.DescribeClass { boxTrans = loadImage.Node, describe = describeText.text! });
    }

    protected override void OnFrame()
    {
        if (!IsRolling)
            return;
        Roll(iconImage);
        Roll(iconImage_2);
        if (IsRolling)
            return;
        Stand();
        SoundSys.Instance?.PlayerSoundEffect(stopClip);
        m_Sequence = iconImage.Node.Motion().ScaleTo(1.5f, 0.2f).ScaleTo(1, 0.1f).At(0.2f).For(loadImage.Node);
        for (var i = 0; i < 3; i++)
            m_Sequence.TurnTo(10, Shake).TurnTo(0, Shake).TurnTo(-10, Shake).TurnTo(0, Shake);
    }

    private void Roll(Image face)
    {
        // The step is capped at one pitch, so a wrapped face lands below 0 even after a long
        // frame: 130 plus 30 gives 160, which becomes -120.
        var height = face.Node.Area!.Offset.Y + Math.Min(Pitch, speed * GameTime.Delta);
        if (height >= Pitch)
        {
            (height, face.picture) = (height - 2 * Pitch, IconOf(RandomBuffId()));
            // At most one face wraps in a frame, so the shared count can't skip past 0.
            times--;
            SoundSys.Instance?.PlayerSoundEffect(tickClip);
        }
        face.Node.Area.Offset = new(0, height);
    }

    private void Stand()
    {
        ShowItem(m_BuffId);
        iconImage_2.picture = IconOf(RandomBuffId());
        (iconImage.Node.Area!.Offset, iconImage_2.Node.Area!.Offset) = (Vector2.Zero, new(0, -Pitch));
        describeText.text = UIDailyBuffShowItem.Describe(m_BuffId);
        // Relies on times being set before: hidden when a roll begins, shown when it ends.
        describeText.Node.On = !IsRolling;
    }
}
