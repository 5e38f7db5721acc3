using System.Buffers.Binary;
using System.IO.Compression;

namespace Tovik.Bake.Fonts;

/// <summary>Unpacks a web font into the plain font that it holds: not every system's drawing reads the packed one.</summary>
internal static class Woff
{
    private const int HeaderSize = 44;
    private const int EntrySize = 20;
    private const int PlainHeaderSize = 12;
    private const int PlainEntrySize = 16;

    public static byte[] Unpack(byte[] file)
    {
        if (!file.AsSpan().StartsWith("wOFF"u8))
            throw new InvalidDataException("This is no web font");
        var count = BinaryPrimitives.ReadUInt16BigEndian(file.AsSpan(12));
        var font = new byte[BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(16))];
        file.AsSpan(4, 4).CopyTo(font);
        WriteCount(font.AsSpan(4), count);

        var at = PlainHeaderSize + count * PlainEntrySize;
        for (var i = 0; i < count; i++)
        {
            // Name, place, packed length, length, checksum.
            var entry = file.AsSpan(HeaderSize + i * EntrySize, EntrySize);
            var place = BinaryPrimitives.ReadInt32BigEndian(entry[4..]);
            var packed = BinaryPrimitives.ReadInt32BigEndian(entry[8..]);
            var length = BinaryPrimitives.ReadInt32BigEndian(entry[12..]);
            var table = new MemoryStream(file, place, packed);
            using (Stream source = packed < length ? new ZLibStream(table, CompressionMode.Decompress) : table)
                source.ReadExactly(font, at, length);

            var plain = font.AsSpan(PlainHeaderSize + i * PlainEntrySize, PlainEntrySize);
            entry[..4].CopyTo(plain);
            entry[16..].CopyTo(plain[4..]);
            BinaryPrimitives.WriteInt32BigEndian(plain[8..], at);
            BinaryPrimitives.WriteInt32BigEndian(plain[12..], length);
            // Each table begins at a multiple of four bytes.
            at += length + 3 & ~3;
        }
        return font;
    }

    /// <summary>How many tables there are, and what a search that halves them begins with.</summary>
    private static void WriteCount(Span<byte> header, ushort count)
    {
        var halvings = int.Log2(count);
        var searched = PlainEntrySize << halvings;
        BinaryPrimitives.WriteUInt16BigEndian(header, count);
        BinaryPrimitives.WriteUInt16BigEndian(header[2..], (ushort)searched);
        BinaryPrimitives.WriteUInt16BigEndian(header[4..], (ushort)halvings);
        BinaryPrimitives.WriteUInt16BigEndian(header[6..], (ushort)(count * PlainEntrySize - searched));
    }
}
