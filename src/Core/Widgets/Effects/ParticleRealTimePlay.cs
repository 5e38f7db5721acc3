namespace Tovik.Core;

/// <summary>Lets all sparks on and below an object fly on while the game stands still; those of the object itself at double speed.</summary>
public sealed class ParticleRealTimePlay : Component
{
    private Emitter? own;

    protected override void OnWake()
    {
        own = Get<Emitter>();
        foreach (var emitter in Node.FindAll<Emitter>())
            emitter.real = true;
    }

    protected override void OnFrame() => own?.Advance(RealTime.Delta);
}
