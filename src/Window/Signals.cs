using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>The system's wish that the program end. The frame in progress is finished and everything kept first.</summary>
internal sealed class Signals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;

    public Signals() => registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, End),
        PosixSignalRegistration.Create(PosixSignal.SIGINT, End),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, End),
    ];

    public volatile bool Ended;

    public void Dispose()
    {
        foreach (var registration in registrations)
            registration.Dispose();
    }

    private void End(PosixSignalContext context)
    {
        context.Cancel = true;
        Ended = true;
    }
}
