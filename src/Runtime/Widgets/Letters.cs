namespace Tovik.Runtime.Widgets;

/// <summary>How wide letters are, as a share of their size.</summary>
internal static class Letters
{
    public static float Advance(int code, string language) => code >= 0x2E80 ? 1 : code is ' ' or 'i' or 'l' or '.' or ',' ? 0.28f : 0.56f;
}
