namespace Tovik.Runtime.Motion;

/// <summary>What a clip changes of a part. The rest is left to others.</summary>
[Flags]
internal enum Changes
{
    None = 0,
    Place = 1,
    Turn = 2,
    Shape = 4,
    Fill = 8,
    Tint = 16,
    Picture = 32,
    On = 64,
}
