namespace Tovik.Window.Graphics;

/// <summary>Which of the shaders a piece needs.</summary>
internal enum Finish
{
    Plain,

    /// <summary>A plain picture of one colour that faces the eye, which takes less work for each pixel.</summary>
    Facing,

    /// <summary>A picture that is grey or dissolves.</summary>
    Altered,

    /// <summary>No picture, but a soft round spot.</summary>
    Shadow,

    /// <summary>The picture of soft light, without looking it up.</summary>
    Glow,

    /// <summary>The same for that of mist.</summary>
    Mist,

    /// <summary>The same for that of smoke.</summary>
    Smoke,

    /// <summary>The same for that of ground in flames.</summary>
    Burning,
}
