using System.Buffers.Binary;
using System.Text;

namespace Tovik.Protocol;

/// <summary>One message of the payment socket: two bytes of length, four of number, then the text; the high byte first.</summary>
public sealed record Frame(int opCode, string payload)
{
    public const int LogIn = 12001;
    public const int Heartbeat = 12002;

    /// <summary>A paid order, pushed with an <see cref="OrderPush"/>.</summary>
    public const int OrderPaid = 10028;

    public const int LengthSize = 2;
    public const int NumberSize = 4;

    /// <exception cref="OverflowException">The text is longer than the length field can say.</exception>
    public byte[] ToBytes()
    {
        ushort length = checked((ushort)(NumberSize + Encoding.UTF8.GetByteCount(payload)));
        var bytes = new byte[LengthSize + length];
        BinaryPrimitives.WriteUInt16BigEndian(bytes, length);
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(LengthSize), opCode);
        Encoding.UTF8.GetBytes(payload, bytes.AsSpan(LengthSize + NumberSize));
        return bytes;
    }

    /// <summary>The next frame, however the bytes were cut on their way.</summary>
    /// <exception cref="IOException">The stream has ended, or holds a length that no frame has.</exception>
    public static async Task<Frame> ReadAsync(Stream stream, CancellationToken cancel = default)
    {
        var head = new byte[LengthSize];
        await stream.ReadExactlyAsync(head, cancel).ConfigureAwait(false);
        var rest = new byte[BinaryPrimitives.ReadUInt16BigEndian(head)];
        if (rest.Length < NumberSize)
            throw new IOException($"No frame is {rest.Length} bytes long.");
        await stream.ReadExactlyAsync(rest, cancel).ConfigureAwait(false);
        return new Frame(BinaryPrimitives.ReadInt32BigEndian(rest), Encoding.UTF8.GetString(rest.AsSpan(NumberSize)));
    }
}
