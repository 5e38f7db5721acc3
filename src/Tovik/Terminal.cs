namespace Tovik;

internal static class Terminal
{
    /// <summary>Where it leads into a file, the disk of that may be full. Nothing ends for want of a log.</summary>
    public static void Write(bool failed, string line)
    {
        try
        {
            (failed ? Console.Error : Console.Out).WriteLine(line);
        }
        catch (IOException)
        {
        }
    }
}
