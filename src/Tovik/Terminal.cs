namespace Tovik;

internal static class Terminal
{
    public static void Write(bool failed, string line) => (failed ? Console.Error : Console.Out).WriteLine(line);
}
