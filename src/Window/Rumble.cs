/*
 * Shakes a gamepad through XInput on Windows and through a force-feedback device file on Linux.
 * Frame drives it: it reopens the Linux device when a gamepad comes or goes, begins a shake, or
 * stops one whose time is over. The stopwatch and the length decide when the Windows motors are
 * switched off, while Linux receives the duration with the effect.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Tovik.Window;

/// <summary>Shakes the gamepad. The graphics library can't, so the system is asked: Linux and Windows know how.</summary>
internal sealed partial class Rumble : IDisposable
{
    private const ushort Strong = 0x6000, Weak = 0xA000;
    private const ushort LinuxRumble = 0x50, LinuxForceEvent = 0x15;
    private const nuint LinuxUpload = 0x40304580;
    private const string LinuxDevices = "/sys/class/input";

    private readonly Stopwatch shaking = new();
    private float length;
    private bool hadGamepad;
    private SafeFileHandle? device;
    private short effectId;

    /// <summary>Once a frame; with seconds above 0 a shake begins.</summary>
    public void Frame(bool hasGamepad, float seconds)
    {
        if (hasGamepad != hadGamepad && OperatingSystem.IsLinux())
        {
            // An effect id belongs to the file it was uploaded through, so both are replaced
            // together; -1 asks the kernel for a new one.
            device?.Dispose();
            (device, effectId) = (hasGamepad ? FindDevice() : null, -1);
        }
        hadGamepad = hasGamepad;
        if (hasGamepad && seconds > 0)
            Begin(seconds);
        else if (shaking.Elapsed.TotalSeconds > length)
            Stop();
    }

    /// <summary>Linux ends a shake by itself; on Windows the motors run until they are told.</summary>
    public void Stop()
    {
        if (shaking.IsRunning && OperatingSystem.IsWindows())
            _ = SetMotors(0, [0, 0]);
        shaking.Reset();
    }

    public void Dispose()
    {
        Stop();
        device?.Dispose();
    }

    private void Begin(float seconds)
    {
        length = seconds;
        shaking.Restart();
        if (OperatingSystem.IsWindows())
            _ = SetMotors(0, [Strong, Weak]);
        // Stays null on Windows, and on Linux when no usable device was found.
        if (device == null)
            return;
        // Capped before the cast: 0.25 seconds give 250, and a minute gives 32767.
        var effect = new Effect { Type = LinuxRumble, Id = effectId, Milliseconds = (ushort)Math.Min(seconds * 1000, short.MaxValue), Strong = Strong, Weak = Weak };
        if (Control(device, LinuxUpload, ref effect) < 0)
            return;
        // The kernel wrote the id it chose into the effect. Sending it again next time overwrites
        // that effect instead of taking up another of the device's few places.
        effectId = effect.Id;
        _ = Write(device, new Order { Type = LinuxForceEvent, Effect = effectId, Times = 1 }, Order.Size);
    }

    /// <summary>The first input device that has motors and that the player may use.</summary>
    private static SafeFileHandle? FindDevice()
    {
        foreach (var folder in Directory.Exists(LinuxDevices) ? Directory.GetDirectories(LinuxDevices, "event*") : [])
        {
            try
            {
                // The file lists the device's force-feedback abilities as bits, so a lone 0 means
                // none.
                if (File.ReadAllText(Path.Combine(folder, "device/capabilities/ff")).Trim() != "0")
                    return File.OpenHandle(Path.Combine("/dev/input", Path.GetFileName(folder)), FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // Somebody else's, or just unplugged.
            }
        }
        return null;
    }

    [LibraryImport("xinput9_1_0.dll", EntryPoint = "XInputSetState")]
    private static partial uint SetMotors(uint gamepad, ReadOnlySpan<ushort> speeds);

    [LibraryImport("libc", EntryPoint = "ioctl")]
    private static partial int Control(SafeFileHandle file, nuint request, ref Effect effect);

    [LibraryImport("libc", EntryPoint = "write")]
    private static partial nint Write(SafeFileHandle file, in Order order, nuint size);

    /// <summary>A shake as a 64-bit Linux wants it described.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 48)]
    private struct Effect
    {
        [FieldOffset(0)] public ushort Type;
        [FieldOffset(2)] public short Id;
        [FieldOffset(10)] public ushort Milliseconds;
        /// <summary>
        /// Starts at 16, not 14: the kernel has a union here that holds a pointer and so is aligned
        /// to 8 bytes.
        /// </summary>
        [FieldOffset(16)] public ushort Strong;
        [FieldOffset(18)] public ushort Weak;
    }

    /// <summary>The input event that plays it.</summary>
    [StructLayout(LayoutKind.Explicit, Size = Size)]
    private struct Order
    {
        public const int Size = 24;

        /// <summary>
        /// The first 16 bytes are the event's time, left at zero.
        /// </summary>
        [FieldOffset(16)] public ushort Type;
        [FieldOffset(18)] public short Effect;
        [FieldOffset(20)] public int Times;
    }
}
