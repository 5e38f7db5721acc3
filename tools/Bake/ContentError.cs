using System.Xml;
using System.Xml.Linq;

namespace Tovik.Bake;

/// <summary>Something in the content that its author has to mend. Reads like a compiler's error, so that editors jump to the place.</summary>
public sealed class ContentError(string file, int line, string message)
    : Exception($"{file}({Math.Max(line, 1)}): error: {message}")
{
    public static ContentError At(string file, XObject place, string message) =>
        new(file, ((IXmlLineInfo)place).LineNumber, message);
}
