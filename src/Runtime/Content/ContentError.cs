using System.Xml;
using System.Xml.Linq;

namespace Tovik.Runtime.Content;

/// <summary>A content file that can't be used, with the place where a designer finds the mistake.</summary>
public sealed class ContentError(string file, int line, string what) : Exception($"{file}({line}): {what}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
    public string What { get; } = what;

    public static ContentError At(string file, XObject place, string what) => new(file, ((IXmlLineInfo)place).LineNumber, what);
}
