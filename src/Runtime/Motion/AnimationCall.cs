namespace Tovik.Runtime.Motion;

/// <summary>A call that a clip makes to the nearest component around it that has the method.</summary>
internal sealed class AnimationCall
{
    /// <summary>The share of the clip's length that is over by then.</summary>
    public float at;

    public string method = "";
}
