/*
 * Burns enemies and breaks crates in a box ahead of its node at every step while the game is
 * played. The sound is kept apart from that: OnFrame mutes it while the run is halted, and
 * RefreshVolume follows the sound setting through an event held from OnEnable to OnDisable.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The hero's flame thrower: burns everything in a strip ahead of him.</summary>
public sealed class Prop_Flames : AbstractBullet
{
    private static readonly uint Burning = 1u << Layer.Enemy | 1u << Layer.Box;

    /// <summary>Width, height and length of the strip.</summary>
    public Vector3 size = new(8, 6, 22);
    public float volume = 1;

    private readonly List<Shape> burning = [];
    private Channel? m_AudioSource;

    protected override void OnWake() => m_AudioSource = Get<Channel>();

    protected override void OnEnable()
    {
        base.OnEnable();
        SoundManager.Instance.OnSoundRefreshAction += RefreshVolume;
        // The setting may have changed while this was disabled and heard no event.
        RefreshVolume();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SoundManager.Instance.OnSoundRefreshAction -= RefreshVolume;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        m_AudioSource?.mute = !GameManager.Instance.IsRunOn;
    }

    protected override void OnStep()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        // The box is placed by its middle, so it moves ahead by half its length: at length 22 the
        // middle lies 11 ahead and the strip begins at the node.
        var middle = Node.Position + Node.Forward * (size.Z / 2);
        World.Current.Touch.Box(middle, size / 2, Burning, burning, Turn.Angle(Vector3.UnitZ, Node.Forward));
        foreach (var shape in burning)
        {
            shape.Node.Up<Enemy>()?.FlameHit();
            shape.Node.Up<SupplyBox>()?.Drop();
        }
    }

    private void RefreshVolume()
    {
        if (m_AudioSource != null)
            m_AudioSource.volume = SoundManager.Instance.GetCurVoiceState() ? volume : 0;
    }
}
