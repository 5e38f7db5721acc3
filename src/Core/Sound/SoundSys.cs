namespace Tovik.Core;

/// <summary>Plays effects on as many channels as are needed at once, and one track of music.</summary>
public sealed class SoundSys : Component
{
    /// <summary>So many copies of one clip at the most; more would only be louder.</summary>
    private const int MostCopies = 16;

    /// <summary>A free channel behind more copies than this is not used for another one.</summary>
    private const int MostAhead = 7;
    private const float Dipped = 0.25f;

    /// <summary>Seconds in which the music steps back for a fanfare, and comes up again.</summary>
    private const float StepsBack = 0.1f;
    private const float ComesBack = 1;

    /// <summary>Seconds between two sounds of a throng.</summary>
    private const float Apart = 0.09f;

    public List<AudioClipStruct> normalAudioList = [];
    public Channel? _bgAudioSource;
    public List<BgAudioClipStruct> bgAudioList = [];
    public List<Clip> tones = [];

    /// <summary>The music steps back until their end: fanfares have a key and a tempo of their own.</summary>
    public List<Clip> aboveMusic = [];

    /// <summary>In the thick of a fight these would start all the time.</summary>
    public List<Clip> throng = [];

    private readonly Dictionary<Clip, double> nextOfThrong = [];
    private readonly List<Channel> listAudioSource = [];
    private bool isOppenState = true;
    private float musicVolume = 1;

    /// <summary>When the last fanfare is over.</summary>
    private double fanfareEnds;
    private Tween dip;

    public static SoundSys? Instance
    {
        get => Global<SoundSys>.Value;
        private set => Global<SoundSys>.Value = value;
    }

    protected override void OnWake()
    {
        Instance = this;
        if (_bgAudioSource != null)
            _bgAudioSource.loop = true;
    }

    protected override void OnEnable()
    {
        SoundManager.Instance.OnSoundRefreshAction += Refresh;
        World.Current.Pointer.Clicked += PlayClick;
        Refresh();
    }

    protected override void OnDisable()
    {
        SoundManager.Instance.OnSoundRefreshAction -= Refresh;
        World.Current.Pointer.Clicked -= PlayClick;
    }

    /// <summary>Every button makes this sound, whatever else it does.</summary>
    private void PlayClick(Button button) => PlaySoundByType(SoundType.CommonButton);

    public void PlaySoundByType(SoundType type)
    {
        if (Entry(type) is { clip: { } clip } entry)
            PlaySound(clip, entry.volume, entry.pitch, entry.blend, entry.isLoop, entry.isAlone);
    }

    public void PlayerSoundEffect(Clip? clip, float volume = 1) => PlaySound(clip, volume, 1, 0, false, false);

    /// <summary>Plays a tone of the rising scale; beyond its end the last one.</summary>
    public void PlaySoundTone(int index, float volume, float pitch)
    {
        if (isOppenState && tones.Count > 0)
            PlaySound(tones[Math.Min(index, tones.Count - 1)], volume, pitch, 0, false, false);
    }

    public void PlaySound(Clip? clip, float volume, float pitch, float blend, bool isLoop, bool isAlone)
    {
        // What goes on is heard as soon as the effects are switched on again.
        if (clip == null || !isOppenState && !isLoop || IsThronged(clip) || FreeFor(clip, isAlone) is not { } channel)
            return;
        channel.clip = clip;
        channel.volume = volume;
        channel.pitch = pitch == 0 ? 1 : pitch;
        channel.blend = blend;
        channel.loop = isLoop;
        channel.mute = !isOppenState;
        channel.Play();
        if (aboveMusic.Contains(clip) && clip.Takes is [var take, ..])
            StepBack(take.Seconds);
    }

    public void StopSoundByType(SoundType type)
    {
        if (Entry(type) is { clip: { } clip })
            StopSound(clip);
    }

    public void StopSound(Clip clip)
    {
        foreach (var channel in listAudioSource)
            if (channel.clip == clip)
                channel.Stop();
    }

    /// <summary>Ends whatever would go on. All others end by themselves.</summary>
    public void ClearSound()
    {
        foreach (var channel in listAudioSource)
            if (channel.loop)
                channel.Stop();
    }

    /// <param name="rise">Seconds in which it comes up from silence.</param>
    public void PlayBGMusic(BgMusicType type, float rise = 0)
    {
        if (_bgAudioSource == null || bgAudioList.FindLast(b => b.type == type) is not { } entry)
            return;
        _bgAudioSource.clip = entry.clip;
        dip.Stop();
        _bgAudioSource.volume = musicVolume = entry.volume;
        _bgAudioSource.pitch = entry.pitch == 0 ? 1 : entry.pitch;
        _bgAudioSource.Play();
        var fanfare = (float)Math.Max(0, fanfareEnds - RealTime.Now);
        if (rise <= 0 && fanfare == 0)
            return;
        SetMusicVolume(0);
        dip = Node.Motion().Real().Wait(fanfare).To(MusicVolume, SetMusicVolume, musicVolume, rise > 0 ? rise : ComesBack).Ease(Ease.InSine);
    }

    /// <summary>Lets the music die away, until another one begins.</summary>
    public void FadeMusic(float seconds)
    {
        musicVolume = 0;
        dip.Stop();
        if (_bgAudioSource != null)
            dip = Node.Motion().Real().To(MusicVolume, SetMusicVolume, 0, seconds);
    }

    private void StepBack(float seconds)
    {
        fanfareEnds = Math.Max(fanfareEnds, RealTime.Now + seconds);
        if (_bgAudioSource == null)
            return;
        dip.Stop();
        dip = Node.Motion().Real().To(MusicVolume, SetMusicVolume, musicVolume * Dipped, StepsBack)
            .Wait((float)(fanfareEnds - RealTime.Now) - StepsBack).To(MusicVolume, SetMusicVolume, musicVolume, ComesBack);
    }

    private bool IsThronged(Clip clip)
    {
        if (!throng.Contains(clip))
            return false;
        if (RealTime.Now < nextOfThrong.GetValueOrDefault(clip))
            return true;
        nextOfThrong[clip] = RealTime.Now + Apart;
        return false;
    }

    private float MusicVolume() => _bgAudioSource!.volume;

    private void SetMusicVolume(float volume) => _bgAudioSource!.volume = volume;

    private AudioClipStruct? Entry(SoundType type)
    {
        // The last one counts, so that a scene can override an entry by adding one.
        for (var i = normalAudioList.Count - 1; i >= 0; i--)
            if (normalAudioList[i].type == type)
                return normalAudioList[i];
        return null;
    }

    /// <summary>A free channel for one more copy of a clip; null when there are enough of them.</summary>
    private Channel? FreeFor(Clip clip, bool isAlone)
    {
        var copies = 0;
        Channel? free = null;
        foreach (var channel in listAudioSource)
        {
            if (!channel.Playing)
                free ??= channel;
            else if (channel.clip == clip && (isAlone || ++copies >= MostCopies || free == null && copies > MostAhead))
                return null;
        }
        if (free == null)
            listAudioSource.Add(free = Node.Add<Channel>());
        return free;
    }

    private void Refresh()
    {
        isOppenState = SoundManager.Instance.GetCurVoiceState();
        foreach (var channel in listAudioSource)
            channel.mute = !isOppenState;
        if (_bgAudioSource != null)
            _bgAudioSource.Node.On = SoundManager.Instance.GetCurBgMusicState();
    }
}
