using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Tovik.Runtime.Sounds;

namespace Tovik.Window.Sounds;

/// <summary>Plays what the mixer says. Without a sound device it stays silent and nobody else notices.</summary>
internal sealed unsafe class Speaker : IDisposable
{
    /// <summary>Longer sounds are read from their file while they play.</summary>
    private const float LongestLoaded = 12;

    /// <summary>Frames of a stream that are ready in advance: enough for a long hitch of the game.</summary>
    private const int Ahead = 16384;

    /// <summary>Copies of a clip that begin closer together, in seconds, are no more than one loud copy.</summary>
    private const double Echo = 0.05;

    private static readonly Limiter Limiter = new();

    private readonly Mixer mixer;
    private readonly Dictionary<Take, Sound> sounds = [];
    private readonly Dictionary<Channel, Voice> voices = [];
    private readonly Dictionary<Clip, double> begun = [];
    private readonly List<Channel> gone = [];
    private readonly bool on;

    public Speaker(Mixer mixer, bool silent)
    {
        this.mixer = mixer;
        if (silent)
            return;
        Alsa.Quiet();
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        on = Raylib.IsAudioDeviceReady();
        if (!on)
            return;
        Raylib.SetAudioStreamBufferSizeDefault(Ahead);
        Raylib.AttachAudioMixedProcessor(&Limit);
    }

    public void Play()
    {
        if (!on)
            return;
        Raylib.SetMasterVolume(mixer.Volume);
        for (var i = 0; i < mixer.Channels.Count; i++)
        {
            var channel = mixer.Channels[i];
            if (!voices.TryGetValue(channel, out var voice))
                voices[channel] = voice = new Voice();
            if (voice.Starts != channel.Starts)
            {
                voice.Starts = channel.Starts;
                if (channel.loop || !IsEcho(channel.clip!))
                    voice.Begin(channel, channel.loop || channel.Take!.Seconds > LongestLoaded ? null : Load(channel.Take));
                else
                    voice.End();
            }
            voice.Follow(channel);
        }
        foreach (var (channel, voice) in voices)
            if (!channel.Running)
            {
                voice.End();
                gone.Add(channel);
            }
        foreach (var channel in gone)
            voices.Remove(channel);
        gone.Clear();
    }

    /// <summary>Silences everything at once, until the next frame is played.</summary>
    public void Hush()
    {
        if (on)
            Raylib.SetMasterVolume(0);
    }

    public void Dispose()
    {
        if (!on)
            return;
        foreach (var voice in voices.Values)
            voice.End();
        foreach (var sound in sounds.Values)
            Raylib.UnloadSound(sound);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Called by the device, on its own thread, with everything mixed.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Limit(void* samples, uint frames) => Limiter.Process(new(samples, (int)frames * 2));

    private bool IsEcho(Clip clip)
    {
        var now = Raylib.GetTime();
        if (begun.TryGetValue(clip, out var last) && now - last < Echo)
            return true;
        begun[clip] = now;
        return false;
    }

    private Sound Load(Take take)
    {
        if (!sounds.TryGetValue(take, out var sound))
            sounds[take] = sound = Raylib.LoadSound(take.File);
        return sound;
    }
}
